using Tembra.Games.Guided.Game530;
using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game531;

/// <summary>A wrong picture wiggles slowly, and the hint starts at the end of a prompt.</summary>
public sealed class GP_Game_531_ChallengeController : FullMarksController
{
    private const double WordFadeTime = 0.5;

    public required SpriteRenderer topSprite;

    public override int? HintedOption => 0;

    protected override double? GrowTime => 0.4;

    protected override HintMoments HintMoments => HintMoments.AfterPrompt;

    protected override double WrongWiggleTime => 1;

    public void ResetOptions()
    {
        foreach (var option in Options)
            option.interactionObject.Scale = Vector2.One;
        topSprite.Color = Color.White;
    }

    protected override async Task GiveUp()
    {
        wrongAnsGivenCount = 0;
        await base.GiveUp();
        Fade(topSprite, 0, WordFadeTime);
    }
}
