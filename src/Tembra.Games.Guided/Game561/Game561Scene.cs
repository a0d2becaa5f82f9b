/*
 * Builds a clock-finding game led by a demonstrating hand. The easel frames and the controller are
 * made first, since LeadsByHand joins the two. The loop at the end then ties the rounds to the
 * controller: options fade in before a question, and the endless wiggle used as a hint is stopped
 * before a skip.
 */
using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game561;

/// <summary>In the playroom, the child finds the clock that shows a time, and the cuckoo in its house calls.</summary>
public sealed class Game561Scene() : GuidedScene(561, Setting.Playroom, new FindTheClock(level: 1))
{
    private static readonly Vector2 Door = new(0, 2.1f);

    protected override Line Story => new("The cuckoo needs to know the time!", "¡El cucú necesita saber la hora!");

    protected override void Build(Stage stage)
    {
        var frames = stage.FramesDemonstrating(
            1,
            FrameProps.Easel,
            new() { Size = new(3.5f), Layout = Layout.Row(y: -1.8f, width: 10) }
        );
        var game = stage.Controller(new Override_GP_Game_561_ChallengeController());
        stage.Keyboard.spriteBorder = new Override_GP_Game_561_SpriteBorder();
        stage.LeadsByHand(game, frames);
        // The right option is looked up when the question ends, not while the stage is being
        // built.
        stage.Rounds[0].Question.End = () => game.DemoAnswerPlay(stage.Rounds[0].Right.Object);
        stage.RocksHint(game.InfiniteWiggle);
        stage.Reunites(round => round.Answer, level: -3.6f, step: 2, size: 2.1f);

        stage.Prop(Buildings.CuckooHouse, Door, order: -5);
        // The bird sits 0.55 below Door, at (0, 1.55).
        var cuckoo = stage.Standing(Pictures.Bird, Door - Vector2.UnitY * 0.55f, size: 1.3f);
        foreach (var round in stage.Rounds)
        {
            // Index counts from 0, so the ids follow the order of round.Options and start again in
            // each round.
            foreach (var (place, option) in round.Options.Index())
                option.Data.optionId = place;
            round.Question.Before.Signal(game.FadeInBigOptions);
            round.Correct.Before.Play(cuckoo, Motions.Hop).Sound(Sounds.Coo);
            round.Skip.Before.Signal(game.StopInfiniteWiggle);
        }
    }
}
