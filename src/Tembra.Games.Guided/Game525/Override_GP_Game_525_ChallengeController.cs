using Tembra.Games.Guided.Sets.MiddleCards;

namespace Tembra.Games.Guided.Game525;

/// <summary>A card has a border for each challenge, and a frame that takes its place round a right answer.</summary>
public sealed class Override_GP_Game_525_ChallengeController : CardsController
{
    protected override PlayRules CardRules { get; } =
        MiddleCardRules with
        {
            Mouths = Mouths.BySignal,
            ShowsOnlyChallengeChild = true,
            GrowTime = 0,
        };

    protected override SpriteRenderer FrameOf(OptionDataContainer option) =>
        option.interactionObject.InRound(ChallengeId)!.Picture();
}
