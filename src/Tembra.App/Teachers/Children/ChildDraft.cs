namespace Tembra.App.Teachers.Children;

/// <summary>What an adult has changed about a child and not yet saved. It is kept while the captions are set.</summary>
public sealed record ChildDraft(Child Typed, NewPhoto? Photo);
