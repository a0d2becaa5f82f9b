namespace Tembra.Games.Guided.Sets.MiddleCards;

/// <summary>
/// Cards, most often around a middle one, with two speakers. The skip itself scores and records its challenge.
/// </summary>
public abstract class CardsController : GuidedController
{
    protected static readonly PlayRules MiddleCardRules = PlayRules.Hinting with
    {
        Mouths = Mouths.Alternate,
        ThirdWrongAnswer = GiveUpRule.PassedQuietly,
    };

    /// <summary>The option that the demonstration chooses.</summary>
    public required int tutorialId;

    /// <summary>The option that rocks in the child's first challenge.</summary>
    public int? continuouslyOptionRotationId;

    /// <summary>Whether a right option grows by a tenth.</summary>
    public bool doScale;

    protected virtual PlayRules CardRules => MiddleCardRules;

    public sealed override PlayRules PlayRules =>
        field ??= CardRules with
        {
            DemoOption = tutorialId,
            HintedOption = continuouslyOptionRotationId ?? CardRules.HintedOption,
            GrowTime = doScale ? 0 : CardRules.GrowTime,
        };
}
