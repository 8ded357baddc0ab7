// A phone has no sheet of rules; its styles stay the objects that they are.
export {};
