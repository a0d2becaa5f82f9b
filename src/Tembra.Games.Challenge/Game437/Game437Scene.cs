/*
 * Stages a cave where a bat carries off each right solid and brings a gem to a chest. Build makes
 * one hidden gem for each round, and the bat's courier picks the one with the round's index. The
 * controller fades the options in, and its fade-out is handed to the courier for the moment the
 * solid is taken.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game437;

/// <summary>
/// In the cave, the child finds the solid that is asked for, and a bat carries it off and brings back a gem.
/// </summary>
public sealed class Game437Scene() : ChallengeScene(437, Setting.Cave, new SolidShapes(level: 3))
{
    private static readonly Vector2 ChestPlace = new(-2.2f, -1.35f);

    private static readonly Sprite ChestBack = Drawn.Sprite(
        "inside of a chest",
        s =>
        {
            s.Shadow(0, 0, 128);
            s.ChestBack(0, 0, 226, 92, Paints.Bark.Light(0.15f));
        }
    );

    /// <summary>
    /// Has the same size and paint as the back, and both stand at ChestPlace, so that the two
    /// halves line up.
    /// </summary>
    private static readonly Sprite ChestFront = Drawn.Sprite(
        "front of a chest",
        s => s.ChestFront(0, 0, 226, 92, Paints.Bark.Light(0.15f))
    );

    public override Sprite Icon => Pictures.Bat;

    protected override Line Story => new("The bat is looking for treasure!", "¡El murciélago busca un tesoro!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game_437_ChallengeController { sparkle = Fx.Sparkle.Create() });
        var bat = new Courier(stage, Pictures.Bat, perch: new Vector2(0, 3));
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Stone,
                Layout = Layout.Ground(y: -3.7f),
            }
        );
        stage.RevealOptions = game.FadeInAllOptions;
        stage.Reunites(round => round.Answer, level: -3.8f, size: 1.7f);
        // The orders -3, -2 and -1 put the gems between the back and the front, so that they seem
        // to lie inside the chest.
        stage.Prop(ChestBack, ChestPlace, order: -3);
        stage.Prop(ChestFront, ChestPlace, order: -1);
        var gems = stage.Each(round =>
            stage
                .Prop(Pictures.Gem, ChestPlace + new Vector2(stage.InRow(round, 0.36f), 1.28f), size: 0.72f, order: -2)
                .Hidden()
        );
        // Despite its name, the fade passed here takes away only the right option.
        bat.FetchesRightAnswers(game.FadeOutAllOption, round => gems[round.Index]);
        stage.Every(round => round.Solved.After).Sound(Sounds.Coin);
    }
}
