namespace Tembra.App.Framework.Configuration;

/// <summary>What an option shows and means in one challenge.</summary>
public sealed class OptionData
{
    /// <summary>An option with a negative id keeps its index from one challenge to the next.</summary>
    public int optionId;

    /// <summary>The start of the feedback section that plays once the option is chosen.</summary>
    public double interactionTimeOnTimeline;

    public bool isCorrect;
    public bool shouldStayVisible;

    /// <summary>Put on the option's own renderer when the challenge starts.</summary>
    public Sprite? optionSprite;

    // Replacements of the challenge's times, for games whose sections depend on the option.
    public double overrideQuestionTimeOnTimeline;
    public double overridePromptTimeOnTimeline;
    public double overrideSkipTimeOnTimeline;
    public double overrideAutoCompleteTimeOnTimeline;

    /// <summary>The pictures that fade with the option in a game whose options have several.</summary>
    public SceneObject[] overrideFadingSprites = [];

    /// <summary>Spoken when the option is picked up.</summary>
    public AudioClip? OptionPickUpAdioClip;
}
