/*
 * Shows payments per day as a chart, with a summary above it and the period's controls below. The
 * view, the range and the picked day are state of this screen: view and range go to the hook that
 * loads the data, its points go to the chart, and a pressed bar comes back as the picked day for
 * the summary and the chart to show. Changes of range pass through one function, which also drops
 * the picked day. If loading fails, an error with a retry replaces the whole page.
 */
import { parseISO } from 'date-fns/parseISO';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useTranslation } from '#/i18n/i18n';
import { hapticVibrate } from '#/platform/device/haptics';
import { Minimize } from '#/quarl/icons/Minimize';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { TouchableIcon } from '#/shared/components/buttons/TouchableIcon';
import { DateRangePicker, type PickedDateRange } from '#/shared/components/dates/DateRangePicker';
import { Header } from '#/shared/components/headers/Header';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { Error } from '#/shared/components/placeholders/Error';
import { testId } from '#/shared/theme/testIds';
import { DATES_HEIGHT } from './charts/BarChart';
import { MonthView } from './charts/MonthView';
import { WeekView } from './charts/WeekView';
import type { AnalyticsDayPoint } from './dayPoints';
import {
  countDays,
  type DayRange,
  getDayRange,
  getPeriodAround,
  type InsightsView,
} from './insightsPeriod';
import { PeriodPanel } from './PeriodPanel';
import { SlideIn } from './SlideIn';
import { SummaryArea } from './SummaryArea';
import { trackInsights } from './trackInsights';
import { usePaymentInsights } from './usePaymentInsights';

/** The most bars that leave room for their amounts. */
const WEEK_CHART_LIMIT = 8;

/**
 * The texts are in UTC, so a range that begins at midnight in India reads 18:30 of the day before.
 */
const getIsoTexts = ({ start, end }: DayRange) => ({
  start: start.toISOString(),
  end: end.toISOString(),
});

/** What came in by day: over a month, a week or any days, next to the period before. */
export function Analytics() {
  const { t } = useTranslation();
  const { width, height } = useWindowDimensions();
  const { navigate, goBack } = useAppNavigation();
  // Kept from the first render, so the last seven days and the latest day stay the same while the
  // screen is open.
  const [today] = useState(() => new Date());
  const [view, setView] = useState<InsightsView>('custom');
  const [range, setRange] = useState(() => getPeriodAround('custom', today));
  // Holds the day's createdAt and not its point, so the point can be looked up again whenever the
  // data changes.
  const [pickedDay, setPickedDay] = useState<string>();
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  // Zero until the first layout has been measured; the chart isn't drawn before that.
  const [chartHeight, setChartHeight] = useState(0);
  const insights = usePaymentInsights(view, range);
  const latestDay = getDayRange(today, today).end;

  // If the picked day were kept, it would open again by itself: pick 15 March, go to February and
  // return, and its details would be back.
  const showRange = (nextRange: DayRange) => {
    setRange(nextRange);
    setPickedDay(undefined);
  };

  const handleGraphView = (nextView: InsightsView) => {
    // A new month may have begun while the screen was open. The last seven days stay as they were.
    const nextRange = getPeriodAround(nextView, nextView === 'custom' ? today : new Date());
    // Takes the new view and range from the local variables, because the state still holds the old
    // ones during this call.
    trackInsights('Segment Controls', { view: nextView, dateRange: getIsoTexts(nextRange) });
    setView(nextView);
    showRange(nextRange);
    // The last seven days are already set beneath the picker, so closing it without a choice
    // leaves them on show.
    if (nextView === 'custom') setIsPickerOpen(true);
  };

  const handleChangeDates = ({ startDate, endDate }: PickedDateRange) => {
    // With one end missing, the picker stays open and the range stays as it was.
    if (!startDate || !endDate) return;
    setIsPickerOpen(false);
    // A date without a time, such as 2024-03-05, is local midnight to parseISO. The Date
    // constructor would read it as UTC midnight, which west of Greenwich is still 4 March.
    showRange(getDayRange(parseISO(startDate), parseISO(endDate)));
  };

  const handlePaginator = () => {
    trackInsights('Date Paginator', { view, clickType: 'calendar' });
    setIsPickerOpen(true);
  };

  /** Picking the same day again closes its details. */
  const handleTooltipValues = (day?: AnalyticsDayPoint) => {
    // A call without a day lets go of the picked one, with no event and no vibration.
    if (day) {
      trackInsights('Bar', { view, date: day.createdAt });
      hapticVibrate();
    }
    setPickedDay(day?.createdAt === pickedDay ? undefined : day?.createdAt);
  };

  const handleTooltipClick = ({ createdAt }: { createdAt: string }) => {
    trackInsights('View All Payments', { view, dateRange: { start: createdAt, end: createdAt } });
    navigate(RouteNames.ANALYTICS_PAYMENT_LIST, { createdAt });
  };

  const handleMinimise = () => {
    trackInsights('Minimise Button', { view, dateRange: getIsoTexts(range) });
    trackInsights('Payment Insights', { clickedType: 'Expanded' });
    goBack();
  };

  // Stands below the hooks, because React needs the same hooks to run on each render. The screen
  // stays mounted, so view and range outlast the error and the retry is for the same period.
  if (insights.hasFailed) {
    return (
      <SafeAreaView color="background.200">
        <Error
          description={t('analytics.errorText')}
          onRetry={insights.retry}
          testID={testId('analytics-error')}
        />
      </SafeAreaView>
    );
  }

  // A picked day that is missing from the current points counts as no day picked.
  const selectedDay = insights.points.find(({ createdAt }) => createdAt === pickedDay);
  // The number of days decides, not the view: nine custom days get MonthView, while eight or fewer
  // get WeekView.
  const Chart = countDays(range) > WEEK_CHART_LIMIT ? MonthView : WeekView;

  // The measured height includes the row of dates, so the chart is given that height less
  // DATES_HEIGHT.
  return (
    <SafeAreaView color="background.200">
      <StatusBar />
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <SlideIn from={-100}>
          <Header
            title={t('analytics.header')}
            right={
              <TouchableIcon
                name={Minimize}
                size="medium"
                fill="shade.960"
                accessibilityLabel="Close"
                onClick={handleMinimise}
                testID={testId('header-minimize')}
              />
            }
            testID={testId('analytics-header')}
          />
        </SlideIn>
        <SlideIn from={-100}>
          <SummaryArea
            view={view}
            range={range}
            insights={insights}
            selectedDay={selectedDay}
            onOpenDay={handleTooltipClick}
          />
        </SlideIn>
        <View
          onLayout={({ nativeEvent }) => setChartHeight(nativeEvent.layout.height)}
          style={styles.chart}
          testID={testId('analytics-view')}
        >
          {chartHeight > 0 && (
            <Chart
              data={insights.points}
              dateRange={range}
              width={width}
              height={chartHeight - DATES_HEIGHT}
              tooltipValues={selectedDay}
              showValues={handleTooltipValues}
            />
          )}
        </View>
        <SlideIn from={height + 100}>
          <PeriodPanel
            view={view}
            range={range}
            latestDay={latestDay}
            insights={insights}
            onViewChange={handleGraphView}
            onRangeChange={showRange}
            onOpenPicker={handlePaginator}
          />
        </SlideIn>
      </ScrollView>
      <DateRangePicker
        type={view}
        visible={isPickerOpen}
        defaultValue={range}
        range={{ max: latestDay }}
        onChange={handleChangeDates}
        onClose={() => setIsPickerOpen(false)}
        screen={AppScreenNames.PAYMENT_INSIGHTS}
      />
    </SafeAreaView>
  );
}

/**
 * The content fills at least the window, which lets the chart grow from its basis of 240 into the
 * room that the other parts leave.
 */
const styles = StyleSheet.create({
  // Lower windows, as of a phone on its side, scroll.
  content: { flexGrow: 1 },
  chart: { flexGrow: 1, flexBasis: 240 },
});
