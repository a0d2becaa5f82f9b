/*
 * Stages the magnet rounds around a single hanging magnet that all of them share. Solving a round
 * slides it over the right option, and the metal then jumps up to it and turns over. Because the
 * magnet is left there, the next question starts by moving it back to its parked place.
 */
namespace Tembra.Games.Guided.Game134;

/// <summary>In the workshop, the child tells what a magnet will pull, and the magnet comes over and pulls it.</summary>
public sealed class Game134Scene() : GuidedScene(134, Setting.LunarWorkshop, new Magnets(level: 1))
{
    private const float HalfTurn = 180;
    private static readonly Vector2 Parked = new(0, 2.3f);

    public override Sprite Icon => Pictures.Magnet;
    protected override Line Story => new("We have a big, strong magnet!", "¡Tenemos un imán grande y fuerte!");

    protected override void Build(Stage stage)
    {
        var magnet = stage.Prop(WorkshopArt.HangingMagnet, Parked);
        stage.Controller(new GP_Game_134_ChallengeController());
        stage.Board(740, 200, new Vector2(0, -1.3f), order: -9);
        stage.Options(
            new()
            {
                IsBare = true,
                Size = new(2.2f),
                Layout = Layout.Table(),
                Children = [],
            }
        );
        foreach (var round in stage.Rounds)
        {
            var above = Parked with { X = round.Right.Home.X };
            round.Question.Before.Move(magnet, Parked, 0.7);
            // The wait of 0.8 outlasts the slide of 0.7, so the metal rises to a magnet at rest.
            // It stops 1.3 below, at y = 1, and turns during the same 0.2 seconds.
            round
                .Solved.Before.Move(magnet, above, 0.7)
                .Sound(Sounds.SlideUp)
                .Wait(0.8)
                .Move(round.Right.Object, above - Vector2.UnitY * 1.3f, 0.2)
                .Signal(() => round.Right.Object.RotateTo(HalfTurn, 0.2), "turn the metal up")
                .Wait(0.2)
                .Sound(Sounds.Snap);
        }
        stage.Reunites(round => round.Right.Choice.Picture, level: -2.42f, step: 1.6f, size: 1.4f);
    }
}
