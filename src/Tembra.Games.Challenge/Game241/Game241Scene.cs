/*
 * Build gives the monster and crumbs of a RockFeast to the controller, serves four rocks in an
 * arc, and then writes the steps of each round. A question runs on into a section in which the
 * rocks hop one by one, and the controller takes taps meanwhile. That section ends by calling the
 * controller's PauseMyTimeLine, which holds the timeline until there is an answer.
 */
using Tembra.Games.Kit.Pieces;
using Tembra.Games.Sets.Rocks;

namespace Tembra.Games.Challenge.Game241;

/// <summary>By the waterfall, a baby monster eats both forms of a letter, and grows with every meal.</summary>
public sealed class Game241Scene() : ChallengeScene(241, Setting.Waterfall, new LetterPairs(level: 3))
{
    private const double HopInterval = 0.35;
    /// <summary>
    /// The monster, the text on its belly and the places of explained rocks are all set from this
    /// point, so they move together when it changes.
    /// </summary>
    private static readonly Vector2 Feet = new(0, -1.15f);

    public override Sprite Icon => Monsters.Of(Hue.Blue, hasHorns: false);

    protected override Character Host => Character.Borro;

    protected override Line Story =>
        new("The baby monster needs letter rocks to grow!", "¡El monstruo bebé necesita rocas con letras para crecer!");

    protected override void Build(Stage stage)
    {
        var feast = new RockFeast(stage, Icon, Feet, scale: 1.5f);
        var game = stage.Controller(
            new Game241_ChallengeController
            {
                borroTheRabbit = stage.Cast.Host.Owner,
                monstarObject = feast.Monster,
                rockEatObject = feast.Crumbs,
                yellowLines = feast.YellowLines(),
                monsterEatingSound = Sounds.Munch,
            }
        );
        feast.Serve(
            new()
            {
                Count = 4,
                Layout = Layout.Arc(y: -2.1f, rise: -0.9f, width: 10.6f),
                Children = [],
            }
        );
        stage.Grows(feast.Monster.Figure(), Sounds.SlideUp, from: 0.75f);
        // In the end, its belly shows what it has eaten.
        foreach (var (row, pairs) in stage.Rounds.Select(Pair).Chunk(3).Index())
        {
            // Three pairs share a row, and each further row lies 0.44 lower: row 0 is at height
            // 0.02, row 1 at -0.42.
            var eaten = stage
                .Prop(Lettering.Of(string.Join(' ', pairs), size: 29), Feet + new Vector2(0, 1.17f - 0.44f * row))
                .Hidden();
            stage.Ending.Before.Enters(eaten);
        }
        foreach (var round in stage.Rounds)
        {
            // What the monster eats is explained in front of it.
            foreach (var (side, rock) in round.Options.Where(option => option.IsRight).Index())
                rock.ExplainedAt = Feet + new Vector2(2.3f * (side - 0.5f), -0.2f);
            // RunsOnInto links the question to this section, so the hops follow it without waiting
            // for a tap.
            var hopping = round.Question.RunsOnInto = round.Section("the rocks hop");
            foreach (var rock in round.Options)
                hopping.Before.Play(rock.Object, Motions.Hop).Sound(Sounds.Knock).Wait(HopInterval);
            // Set after the hops, so that the pause comes once the last rock has had its 0.35
            // seconds. PauseMyTimeLine also starts the wait for an answer.
            hopping.End = game.PauseMyTimeLine;
        }
    }

    private static string Pair(StagedRound round) => string.Concat(round.Lesson.Right.Select(letter => letter.Value));
}
