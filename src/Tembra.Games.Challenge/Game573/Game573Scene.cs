/*
 * Builds a harbour scene in which each right answer is tossed onto a ferry and packed into a box,
 * and all are unpacked before the ferry sails away. One loop prepares the cargo and the box of
 * each round and adds their steps to its timeline. Both are attached to the ferry, so they move
 * with it.
 */
namespace Tembra.Games.Challenge.Game573;

/// <summary>At the harbour, the child blends sounds into the word on a crate, and loads it onto the ferry.</summary>
public sealed class Game573Scene() : ChallengeScene(573, Setting.Harbour, new Blending(level: 2))
{
    private const float CargoSize = 0.95f;

    private static readonly Vector2 Deck = new(0, 0.7f);

    public override Sprite Icon => Pictures.Ship;
    protected override Line Story =>
        new("The ship is empty. Let's fill it!", "El barco está vacío. ¡Vamos a llenarlo!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Override_Game_573_ChallengeController());
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Crate,
                Layout = Layout.Ground(-3.7f),
            }
        );

        var ferry = stage.Prop(Ships.Ferry, Deck, order: -12).Animated(Motions.Bob);
        foreach (var round in stage.Rounds)
        {
            // It is packed away behind the rail, since the same picture may be an answer again.
            var place = Deck + new Vector2(round.Index * 1.04f - 2.55f, 0.45f);
            // How far the picture reaches below its own origin once fitted: a lowest painted point
            // of -0.4 gives 0.4. Adding this lets tall and flat pictures alike stand on the same
            // line of the deck.
            var standing = -round.Right.Choice.Picture.Fitted(CargoSize, CargoSize).PaintedBounds.Min.Y;
            var cargo = stage.Toss(
                round.Solved.Story,
                round.Right,
                place with
                {
                    Y = Deck.Y + 0.12f + standing,
                },
                CargoSize,
                ferry,
                order: -13
            );
            var box = stage.Prop(Pictures.Box, place, size: 1.2f, ferry, order: -13).Hidden();
            // The wait lasts as long as the toss, so the cargo lands before the box takes its
            // place.
            round.Solved.Story.Wait(Tossing.Time).Hide(cargo).Enters(box);
            // The right side is read before either is set, so the cargo takes over the box's old
            // state. A round whose box never came in shows no cargo.
            stage.Ending.Before.Signal(() => (cargo.Active, box.Active) = (box.Active, false), "unpack it");
        }
        stage.Ending.After.Sound(Sounds.ShipHorn).Move(ferry, Deck with { X = -12 }, seconds: 2.5).Wait(2);
    }
}
