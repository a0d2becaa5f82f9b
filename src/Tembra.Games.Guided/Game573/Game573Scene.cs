using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game573;

/// <summary>
/// At the harbour, the child blends sounds into the word on a crate, and a ship steams in and takes it aboard.
/// </summary>
public sealed class Game573Scene() : GuidedScene(573, Setting.Harbour, new Blending(level: 2))
{
    public override Sprite Icon => Pictures.Ship;

    protected override Line Story =>
        new("A ship is coming. Let's find things for it!", "Viene un barco. ¡Vamos a buscar cosas para el barco!");

    protected override void Build(Stage stage)
    {
        var frames = new Frames(stage, FrameProps.Crate, new() { Size = new(2.5f), Layout = Layout.Ground(-3.7f) });
        var game = stage.Controller(new Override_GP_Game_573_ChallengeController());
        stage.LeadsByHand(game, frames);
        stage.RocksHint(game.InfiniteWiggle);
        stage.RevealsLastApart(game.FadeInBigOptions);

        var ship = stage.Prop(Pictures.Ship, new Vector2(3.9f, 0.9f), size: 2.4f, order: -15).Animated(Motions.Bob);
        stage.Prop(Ships.Foam(2.1f), ship.Position - 1.1f * Vector2.UnitY, parent: ship, order: -14);
        var quay = new Vector2(-3.6f, 0.9f);
        foreach (var round in stage.Rounds)
        {
            var berth = Vector2.Lerp(ship.Position, quay, (float)round.Number / stage.Rounds.Count);
            var cargo = stage.Toss(round.Correct.After, round.Right, berth, size: 0.8f);
            round.Correct.After.Wait(Tossing.Time).Hide(cargo).Sound(Sounds.Thud);
        }
        stage.Travels(ship, quay, Sounds.ShipHorn);
    }
}
