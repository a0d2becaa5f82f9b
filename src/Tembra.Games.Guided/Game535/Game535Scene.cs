/*
 * Stages a riddle game as a magic show, with options in hats on a table and a rabbit earned for a
 * solved riddle. Build makes the frames and fetches the cast before the controller, which requires
 * both, and then hands the controller's methods to the stage as signals. The ending depends on
 * their order: smoke starts between the two spoken lines, and the figures go afterwards, which
 * also stops the smoke.
 */
namespace Tembra.Games.Guided.Game535;

/// <summary>
/// A magic show of riddles: each answer conjures up a rabbit, and the last trick makes everybody vanish.
/// </summary>
public sealed class Game535Scene() : GuidedScene(535, Setting.MagicalForest, new Riddles(level: 2))
{
    private const float TableTop = -1.1f;

    protected override Line Story => new("Welcome to the magic show!", "¡Bienvenidos al espectáculo de magia!");

    protected override Line Farewell => new("And now we disappear!", "¡Y ahora vamos a desaparecer!");

    /// <summary>Rabbits sit in front of the bench, so no rabbit is offered.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Rabbit);

    protected override void Build(Stage stage)
    {
        // The 1 is the same option index as DemoOption in the controller's rules; change the two
        // together.
        var frames = stage.FramesDemonstrating(
            1,
            FrameProps.MagicHat,
            new() { Size = new(4), Layout = Layout.Table(TableTop) }
        );
        var cast = stage.Cast;
        var game = stage.Controller(
            new GP_Game_535_ChallengeController
            {
                greenFrame = frames.Green,
                frameSprites = frames.ByRound,
                HostCharacter = cast.Host.Owner,
                Friend = cast.Guest.Owner,
                AvatarCharacter = [cast.AvatarFront, cast.AvatarSide],
            }
        );
        stage.PointOutOptions(game.WiggleObject);
        stage.Reunites(
            round => FrameProps.MagicHat(Frames.HueOf(stage, round)).With(round.Right.Choice.Picture),
            TableTop,
            size: 2.5f
        );
        // The rabbits stand at -1.1 - 2.5 = -3.6, well below the table top, and are kept so that
        // the ending can enlarge them.
        var rabbits = stage.Earns(
            round =>
                stage.Standing(
                    Pictures.Rabbit,
                    new Vector2(stage.InRow(round, step: 1.7f), TableTop - 2.5f),
                    size: 1.1f,
                    order: 1
                ),
            Sounds.Magic
        );
        foreach (var rabbit in rabbits)
            stage.Ending.Before.Scale(rabbit, 1.5f, 0.6);
        stage
            .Ending.Speech.Say(Patter.WellDone(Number), Speaker.Friend)
            .Signal(game.RaiseSmoke)
            .Say(Farewell, Speaker.Friend);
        // RaiseSmoke puffs every 0.3 seconds until it finds the host inactive, so without this
        // signal it would go on.
        stage.Ending.After.Sound(Sounds.Poof).Signal(game.DeactivateCharacters).Wait(1);
    }
}
