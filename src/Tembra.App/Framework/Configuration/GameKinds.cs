namespace Tembra.App.Framework.Configuration;

// The names of these values are written into game ids and progress records.

public enum ExperianceGroup
{
    CoreGame,
    EntryExit,
    GuidedPractice,
    WelcomeGame,
}

public enum GameCategory
{
    OptionSelection,
    DragDrop,
}

/// <summary>What a challenge does when the child does not answer in time.</summary>
public enum TimeoutCategory
{
    Skip,
    AutoComplete,
    NoTimeout,
}
