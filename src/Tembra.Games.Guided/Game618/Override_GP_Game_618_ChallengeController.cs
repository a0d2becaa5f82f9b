using Tembra.Games.Sets.MiddleCards;

namespace Tembra.Games.Guided.Game618;

/// <summary>Each option is its own frame.</summary>
public sealed class Override_GP_Game_618_ChallengeController : CardsController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Cards with
        {
            SkipFadeTime = 0.75,
            HintMoments = HintMoments.AfterQuestion,
            RevealTime = 0.75,
        };

    protected override SpriteRenderer FrameOf(OptionDataContainer option) => option.interactionObject.Picture();
}
