/*
 * Sets up a game about the senses at a tree house, where card options lie on the ground, the
 * subject floats on a cloud and a squirrel collects acorns. The controller is made first, because
 * the options, the pointing out, the hint and the ending all call on it.
 */
namespace Tembra.Games.Guided.Game538;

/// <summary>
/// At the tree house, the child finds which sense is needed, and a curious squirrel earns its acorns.
/// </summary>
public sealed class Game538Scene() : GuidedScene(538, Setting.TreeHouse, new Senses(level: 2))
{
    private const float Deck = -1.25f;

    public override Sprite Icon => Pictures.Squirrel;

    protected override Line Story =>
        new(
            "This curious squirrel wants to know about our senses!",
            "¡Esta ardilla curiosa quiere conocer nuestros sentidos!"
        );

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_538_ChallengeController());
        stage.FramedOptions(
            game,
            FrameShapes.Card,
            new() { Size = new(2.4f), Layout = Layout.Ground(-3.8f, width: 9) }
        );
        stage.PointOutOptions(game.WiggleOption);
        stage.RocksHint(game.WiggleOptionInfinite);
        // The controller's rules turn AvatarCheers off, so the celebration has to be signalled
        // here.
        stage.Ending.Before.Signal(() => game.PlayAvatarAnimation(StageCharacter.Celebration), "the avatar cheers");

        stage.Subjects(
            new()
            {
                On = Holders.Cloud,
                Area = Bounds.Around(new Vector2(0, 2.3f), new Vector2(4, 2.9f)),
                Motion = Motions.Bob,
            }
        );
        stage.Reunites(
            round => FrameShapes.Card(Frames.HueOf(stage, round)).With(round.Right.Choice.Picture),
            level: -3.6f,
            size: 1.8f
        );
        var squirrel = stage.Standing(Pictures.Squirrel, new Vector2(3.6f, Deck), size: 1.7f);
        // Acorns line up leftwards from the squirrel at x 3.6: index 0 lands at 2.2, index 1 at
        // 1.3 and index 2 at 0.4. They share its level, Deck.
        stage.Gathers(
            round =>
                stage.Standing(Pictures.Acorn, new Vector2(2.2f - 0.9f * round.Index, Deck), size: 0.75f, order: 5),
            Sounds.Pop
        );
        stage.Every(round => round.Correct.Before).Play(squirrel, Motions.Hop);
    }
}
