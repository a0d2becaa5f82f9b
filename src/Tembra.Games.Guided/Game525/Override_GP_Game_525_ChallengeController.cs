using Tembra.Games.Sets.MiddleCards;

namespace Tembra.Games.Guided.Game525;

/// <summary>Child 0 of a card is the frame of a right answer, and child n its border in challenge n.</summary>
public sealed class Override_GP_Game_525_ChallengeController : CardsController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Cards with
        {
            Mouths = Mouths.BySignal,
            ShowsOnlyChallengeChild = true,
            GrowTime = 0,
        };

    protected override double CardFadeTime => 0.35;

    protected override void OnCorrect(Answer answer)
    {
        foreach (var (index, child) in answer.Object.Children.Index())
            child.Active = index == 0;
        var frame = answer.Object.Part(OptionPart.Holder).Picture();
        (frame.Sprite, frame.Color) = (greenFrame, Color.White);
        Enlarge(answer.Object);
    }

    protected override SpriteRenderer FrameOf(OptionDataContainer option) =>
        option.interactionObject.Children[ChallengeId].Picture();
}
