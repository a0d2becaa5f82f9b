/*
 * Stages three rounds of reading a clock, with one watch and one controller for all of them. Build
 * attaches the controller's fades to each round's speech as signals, so that a hand pulses while
 * it is spoken of. Each round earns a guest, and the ending brings the watch back and lines the
 * guests up above their clocks.
 */
using Tembra.Games.Guided.Sets.TeaParties;
using Tembra.Games.Sets.ClockFaces;

namespace Tembra.Games.Guided.Game602;

/// <summary>In the tree house, the child reads a big pocket watch, and a guest comes to tea at each time.</summary>
public sealed class Game602Scene() : GuidedScene(602, Setting.TreeHouse, new ReadTheClock(level: 3))
{
    private const float DialSize = 4.2f;

    /// <summary>When all have come, each guest stands above the clock with its time.</summary>
    private const float ClockStep = 2.3f;

    private static readonly Vector2 Watch = new(0, 1.45f);
    private static readonly (Thing Animal, Vector2 Feet)[] Guests =
    [
        (Pictures.Rabbit, new(-2.75f, -1.3f)),
        (Pictures.Squirrel, new(3.3f, -1.3f)),
        (Pictures.Owl, new(4.8f, -1.3f)),
    ];

    private static readonly Line HalfWay = new(
        "The long hand has gone halfway around.",
        "La manecilla larga dio media vuelta."
    );

    protected override Line Story =>
        new(
            "Our friends are coming to our tea party. Is it time yet?",
            "Nuestros amigos vienen a merendar. ¿Ya es la hora?"
        );

    /// <summary>
    /// Taken from the controller, which treats its last challenge differently. Guests needs an
    /// entry for each round.
    /// </summary>
    protected override int RoundCount => Override_GP_Game_602_ChallengeController.LastChallenge;

    protected override void Build(Stage stage)
    {
        var watch = new ClockFace(stage, Watch, DialSize, hangs: true);
        // The controller fades just the dial and the hands, so the case has to follow the dial.
        stage.Prop(Gadgets.PocketWatch, Watch, order: -7).Add(new FadesWith { Leader = watch.Dial });
        // Two timings serve three rounds, because the controller uses the second again in the
        // last. With 2.4 seconds and 3 cycles, each of the six fades takes 0.4 seconds.
        var game = stage.Controller(
            new Override_GP_Game_602_ChallengeController
            {
                watchFaceSR = watch.Dial,
                hoursHandSR = watch.HourHand,
                minutesHandSR = watch.MinuteHand,
                fadedMinutesHandSR = stage.Prop(Clocks.MinuteHand, Watch, DialSize, order: -5).Unseen().Picture(),
                clockHandAnimDurations = [new(2.4, 3, 2.4, 3), new(2, 2, 2, 2)],
            }
        );
        stage.Options(
            new()
            {
                IsBare = true,
                Size = new(3, 2),
                Layout = Layout.Ground(-3.7f),
            }
        );
        stage.RevealsAndHints(game);
        foreach (var round in stage.Rounds)
        {
            ClockFace.Explain(
                round.Question.Before,
                () => game.ClockHandsFadeInFadeOutAnim(true),
                () => game.ClockHandsFadeInFadeOutAnim(false)
            );
            // Appended to the explanation, so it plays afterwards. The faint hand is seen only
            // while the half turn is spoken of.
            if (ClockFace.TimeOf(round.Lesson).IsHalfPast)
                round
                    .Question.Before.Signal(() => game.FadeInFadeOutMinutesHand(true), "show where it began")
                    .Say(HalfWay)
                    .Signal(() => game.FadeInFadeOutMinutesHand(false), "hide it again");
        }
        // The controller fades the watch out if the last round is lost, and it does not bring it
        // back by itself.
        stage.Ending.Before.Signal(game.BringWatchBack);
        stage.TeaTable(new Vector2(-4.5f, -1.3f));
        stage.Reunites(round => round.Answer, level: -3.9f, step: ClockStep, size: 1.8f);
        stage.Earns(
            round =>
            {
                var guest = stage.Standing(Guests[round.Index].Animal, Guests[round.Index].Feet, size: 1.6f);
                // Uses the same step as the row of clocks, so that each guest stops above its own.
                stage.Ending.Before.Move(guest, new Vector2(stage.InRow(round, ClockStep), -2.3f), 0.8);
                return guest;
            },
            Sounds.Knock
        );
    }
}
