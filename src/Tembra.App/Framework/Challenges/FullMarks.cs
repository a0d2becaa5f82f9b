namespace Tembra.App.Framework.Challenges;

/// <summary>What earns a guided game its full marks, where they do not follow from the answers.</summary>
public enum FullMarks
{
    ByAnswers,
    ByAnyTap,
    AtEnd,
}
