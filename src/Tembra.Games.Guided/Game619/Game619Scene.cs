/*
 * Lays out numeral billboards along an avenue and connects them to a hand-led controller, which
 * also supplies the callbacks for the rocking hint and for the last, separate reveal. The car's
 * journey and the closing scene are set up here too, with a flag, a trophy and the answers.
 */
using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game619;

/// <summary>The child finds numerals on the signs along an avenue, and a racing car speeds from sign to sign.</summary>
public sealed class Game619Scene() : GuidedScene(619, Setting.Avenue, new NumeralNames(level: 4))
{
    public override Sprite Icon => Pictures.RaceCar;

    protected override Line Story =>
        new("Help the race car follow the signs!", "¡Ayuda al carro de carreras a seguir las señales!");

    protected override void Build(Stage stage)
    {
        var frames = new Frames(stage, FrameProps.Billboard, new() { Size = new(2.3f), Layout = Layout.Ground(0.95f) });
        var game = stage.Controller(new Override_GP_Game_619_ChallengeController());
        stage.LeadsByHand(game, frames);
        stage.RocksHint(game.InfiniteWiggle);
        stage.RevealsLastApart(game.FadeInBigOptions);

        var flag = stage.Standing(Pictures.Flag, new Vector2(-5.6f, 1.1f), size: 1.6f);
        // The flag waits at the upper left and comes down to the foreground in 0.8 seconds, before
        // the rest of the ending.
        stage.Ending.Before.Move(flag, new Vector2(-4.05f, -3.75f), 0.8);
        // Start and goal share the centre height of the last lane, so the car goes level from x =
        // 3.9 leftwards to -1.8.
        var lane = Setting.Place.Lanes[^1].Center.Y;
        stage.Travels(
            stage.Standing(Pictures.RaceCar, new Vector2(3.9f, lane), size: 3.2f, order: 2),
            new Vector2(-1.8f, lane),
            Sounds.Engine
        );
        stage.Reunites([Pictures.Trophy], level: -3.6f, size: 1.8f, middle: 1.6f);
        stage.Reunites(round => round.Answer, level: 0.95f, step: 1.95f, size: 1.75f, middle: 0.4f);
    }
}
