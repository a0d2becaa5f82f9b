/*
 * Hangs three photo cards on a washing line and lays an unseen option group over each, onto which
 * the rounds deal their pictures. Cards and groups are parallel arrays, and both end with the
 * middle one, which the controller takes away before the fourth question. The other two then grow
 * and move inwards. Each right answer puts oranges into the basket, and the ending hangs up the
 * groups that were right.
 */
namespace Tembra.Games.Challenge.Game127;

/// <summary>
/// At the market, the child compares the groups on three hanging cards, and at last on two that are nearly alike.
/// </summary>
public sealed class Game127Scene() : ChallengeScene(127, Setting.Market, new MostAndFewest(level: 2, Pictures.Orange))
{
    private const int LastWithThree = 3;
    private const int MostOranges = 10;
    private const float LineLevel = 2.9f;
    private const float Pair = 2.9f;
    private const float PairScale = 1.25f;
    private const float Pale = 0.6f;
    private const double DimTime = 0.4;

    // In the basket.
    private const int PerRow = 5;
    private const float OrangeSize = 0.46f;

    protected override Line Story => new("Help me fill the basket!", "¡Ayúdame a llenar la canasta!");

    /// <summary>
    /// Challenges 1 to 3 keep their round. From 4 on, the round with the same number is taken from
    /// another lesson, so challenge 4 reads index 3.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge <= LastWithThree
            ? round
            : new CompareToTen(level: 4, Pictures.Orange).Rounds(Language, RoundCount, Number)[challenge - 1];

    protected override void Build(Stage stage)
    {
        // The middle place comes last, so that the last card and group can be dropped and the two
        // outer ones are left.
        float[] places = [-3.4f, 3.4f, 0];
        var cards = places
            .Select(
                (x, place) =>
                    stage
                        .Prop(
                            FrameProps.Photo(Hue.At(place)).Sprite.Resting(Posture.Floats),
                            new Vector2(x, LineLevel - 1.6f),
                            size: 3.6f
                        )
                        .OnPlate()
            )
            .ToArray();
        var groups = Array.ConvertAll(
            cards,
            card =>
                stage.Prop(stage.Furniture.Slot(), card.Position - Vector2.UnitY * 0.1f, size: 2.6f).Unseen().AsOption()
        );
        // The frame of a card belongs to it.
        foreach (var (card, group) in cards.Zip(groups))
        {
            // The touch area covers the whole card. Its offset makes up for the group lying 0.1
            // below the card's centre.
            var area = group.Require<BoxCollider>();
            (area.Size, area.Offset) = (card.Picture().Bounds.Size, card.Position - group.Position);
        }
        var game = stage.Controller(
            new Game_127_Challange_Controller
            {
                hostcontrol = stage.Cast.Host.Owner.Require<HostController>(),
                thirdAnswerCardObj = [cards[^1]],
                thirdAnswerSpriteObj = groups[^1],
            }
        );
        stage.DealsOnto(groups, choice => choice.Picture.Fitted(2.5f, 2.5f));
        // Index 3 is the fourth challenge, the first with two options. The changes are hung on its
        // question, so they happen once and hold for the later rounds.
        var first = stage.Rounds[LastWithThree].Question.Before.Signal(game.FadeOutThirdAnswerCard).Hide(groups[^1]);
        foreach (var thing in (SceneObject[])[.. cards[..^1], .. groups[..^1]])
        {
            // The distance to the line grows by the same factor as the card, so it still seems to
            // hang there: a card at 1.3 is 1.6 below the line and goes to 2.9 - 1.25 * 1.6 = 0.9.
            var hanging = LineLevel - PairScale * (LineLevel - thing.Position.Y);
            first
                .Move(thing, new Vector2(MathF.CopySign(Pair, thing.Position.X), hanging), seconds: 0.4)
                .Scale(thing, PairScale, 0.4);
        }

        foreach (var round in stage.Rounds)
        foreach (var (card, group) in cards.Zip(groups))
            if (round.Options.Exists(option => option.Object == group && !option.IsRight))
            {
                // Only the wrong cards of this round dim. They must be lit again afterwards,
                // because the next round uses the same cards.
                round.Solved.Before.Signal(() => card.Picture().FadeTo(Pale, DimTime), "dim a card");
                round.Solved.After.Signal(() => card.Picture().FadeTo(1, DimTime), "light it up");
            }

        stage.KeepsWhatFollows();
        stage.Prop(Layout.WashingLine().Furniture!(stage.Scene.Setting), new Vector2(0, LineLevel), order: -8);
        // All groups that were right hang there once more, from the smallest on, with oranges of one size.
        var found = stage
            .Rounds.Select(round => round.Right)
            .DistinctBy(right => right.Choice.Value)
            .OrderBy(right => (int)right.Choice.Value)
            .ToList();
        // A number that was right in several rounds hangs there once, so the row is centred on the
        // count that is left: four cards lie at -3.075, -1.025, 1.025 and 3.075.
        foreach (var (place, right) in found.Index())
        {
            var oranges = Groups.Of(Pictures.Orange, (int)right.Choice.Value, roomFor: MostOranges);
            // The frame takes the hue of the card on which this answer was found.
            var card = stage
                .Prop(
                    FrameProps.Photo(Hue.At(Array.IndexOf(groups, right.Object))).With(oranges),
                    new Vector2(2.05f * (place - (found.Count - 1) / 2f), LineLevel - 0.84f),
                    size: 1.9f
                )
                .Hidden();
            stage.Ending.Before.Enters(card);
        }
        var basket = new Vector2(0, -2.5f);
        stage.Prop(stage.Furniture.DeepBasket, basket, order: -3);
        stage.Prop(stage.Furniture.DeepBasketFront, basket, order: 3);
        // Once they have been counted, they go in on top of the earlier ones. There may be more below.
        stage.Earns(
            round =>
            {
                // One row holds at most 5 oranges, so 7 are drawn as 5. The size is multiplied by
                // the count to keep single oranges alike: 3 give 1.38 and 5 give 2.3.
                var count = Math.Min((int)round.Right.Choice.Value, PerRow);
                // Each later row lies 0.14 higher and one order further back, so it shows above
                // the earlier ones. Index 4 gets order -2, still in front of the basket's back at
                // -3.
                return stage.Prop(
                    Groups.Rows(Pictures.Orange, count, PerRow),
                    basket + new Vector2(0.12f * (round.Index % 2), 0.08f + 0.14f * round.Index),
                    OrangeSize * count,
                    order: 2 - round.Index
                );
            },
            Sounds.Drop
        );
    }
}
