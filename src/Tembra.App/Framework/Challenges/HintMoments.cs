namespace Tembra.App.Framework.Challenges;

/// <summary>When a game starts rocking its hinted option by itself, in the child's first own challenge.</summary>
[Flags]
public enum HintMoments
{
    /// <summary>Only signals start a hint.</summary>
    BySignal = 0,
    AfterQuestion = 1,
    AfterPrompt = 2,
    AfterWrongAnswer = 4,
}
