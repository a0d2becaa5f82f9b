namespace Tembra.App.Framework.Configuration;

/// <summary>One challenge: where its sections lie on the timeline, and its answer options.</summary>
public sealed class ChallengeDataContainer
{
    public ChallangeData challangeData = new();
    public GP_ChallangeData guidedPracticeData = new();
    public List<OptionDataContainer> optionInfoHolder = [];

    /// <summary>Its question stays once it is over: the next challenge or the ending goes on with it.</summary>
    public bool keepsQuestion;

    /// <summary>So do its options.</summary>
    public bool keepsOptions;

    /// <summary>Whether each option is shown when visibility is next refreshed; made by the first answer.</summary>
    public bool[]? optionVisibilityState;
}

/// <summary>The timeline times, in seconds, at which the sections of a challenge start.</summary>
public sealed class ChallangeData
{
    public double challangeStartTime;
    public double challangePromptTime;
    public double challangeFailedPromptTime;
    public double challangeSkiptTime;
    public double challangeAutoCompleteTime;
    public double challengeSpecialAnimTime;

    /// <summary>
    /// The section that explains the answer of a lost challenge, whatever a game uses the others for.
    /// </summary>
    public double answerTime;
}

/// <summary>What guided practice adds to a challenge.</summary>
public sealed class GP_ChallangeData
{
    /// <summary>The section that a tap on the host plays; at 0 the usual prompt serves.</summary>
    public double hostPromptTime;

    public bool isOpportunityGraded = true;
}
