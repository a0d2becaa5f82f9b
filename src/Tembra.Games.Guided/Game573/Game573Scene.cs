/*
 * Stages a word blending game in which a ferry comes nearer to the quay and each right answer is
 * tossed aboard. Adapted orders the wrong options by what earlier rounds have loaded. Build works
 * out beforehand where the ship will be after each round, so that the cargo lands on its deck.
 */
using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game573;

/// <summary>
/// At the harbour, the child blends sounds into the word on a crate, and a ship steams in and takes it aboard.
/// </summary>
public sealed class Game573Scene() : GuidedScene(573, Setting.Harbour, new Blending(level: 2))
{
    private const float CargoSize = 0.86f;

    /// <summary>Above the middle of the ship.</summary>
    private const float Deck = 0.08f;

    public override Sprite Icon => Pictures.Ship;

    protected override Line Story =>
        new("A ship is coming. Let's find things for it!", "Viene un barco. ¡Vamos a buscar cosas para el barco!");

    /// <summary>What is aboard already is offered last.</summary>
    protected override Round Adapted(Round round, int challenge)
    {
        // Challenges count from 1, so the first takes no earlier rounds and keeps its order. False
        // sorts before true and the sort is stable, so things not yet aboard come first in their
        // old order.
        var aboard = Dealt.Take(challenge - 1).Select(earlier => earlier.Right[0].Value);
        return round with { Wrong = [.. round.Wrong.OrderBy(thing => aboard.Contains(thing.Value))] };
    }

    protected override void Build(Stage stage)
    {
        var frames = new Frames(stage, FrameProps.Crate, new() { Size = new(2.5f), Layout = Layout.Ground(-3.7f) });
        var game = stage.Controller(new Override_GP_Game_573_ChallengeController());
        stage.LeadsByHand(game, frames);
        stage.RocksHint(game.InfiniteWiggle);
        stage.RevealsLastApart(game.FadeInBigOptions);

        var ship = stage.Prop(Ships.Ferry, new Vector2(2.8f, 0.5f), size: 5.8f, order: -15).Animated(Motions.Bob);
        var quay = ship.Position with { X = -2.3f };
        stage.Travels(ship, quay, Sounds.ShipHorn);
        foreach (var round in stage.Rounds)
        {
            // With three rounds, Number 1 gives x 1.1, a third of the way from 2.8 to -2.3.
            // Without the cast, whole number division would give 0 until the last round.
            var berth = Vector2.Lerp(ship.Position, quay, (float)round.Number / stage.Rounds.Count);
            // Lifts the picture by the depth of its lowest paint, so that the paint and not an
            // empty margin rests on the deck.
            var height = -round.Right.Choice.Picture.Fitted(CargoSize, CargoSize).PaintedBounds.Min.Y;
            var place = berth + new Vector2(stage.InRow(round, 0.88f) - 0.5f, Deck + height);
            stage.Toss(round.Solved.After, round.Right, place, CargoSize, ship, order: -16);
            // Waits out the toss, so the thud comes as the cargo lands.
            round.Solved.After.Wait(Tossing.Time).Sound(Sounds.Thud);
        }
    }
}
