/*
 * Stages a picking game on a conveyor belt, where two matching things go into two boxes on a
 * table. The Conveyor supplies the timeline, gears, belt and cover that the controller drives, and
 * Rides then joins belt, controller and box places. For the ending, two hidden counters appear and
 * the pairs of the rounds line up on them.
 */
using Tembra.Games.Sets.Belts;

namespace Tembra.Games.Guided.Game234;

/// <summary>
/// At the market, goods ride past on a conveyor belt, and the child picks the two of one kind for the table.
/// </summary>
public sealed class Game234Scene() : GuidedScene(234, Setting.Market.Cleared, new FindBothOfAKind(level: 1))
{
    /// <summary>
    /// Shared by the open boxes and by Rides, so a box and the thing bound for it keep the same
    /// place.
    /// </summary>
    private static readonly Vector2[] Places = [new(-1.2f, -1.75f), new(1.2f, -1.75f)];

    protected override Line Story => new("Here come new things for the market!", "¡Ya llegan cosas nuevas al mercado!");

    /// <summary>Nobody packs a hand or a mouth.</summary>
    protected override bool Suits(Round round, int challenge) =>
        round.Right.Concat(round.Wrong).All(choice => ((Thing)choice.Value).Topic != Topic.Body);

    protected override void Build(Stage stage)
    {
        // Has to exist before the controller, which takes four of its parts.
        var belt = new Conveyor(stage, itemHeight: 0.95f);
        stage.Prop(stage.Furniture.Table(460, 100).WithPivot(0.5f, 0.93f), new Vector2(0, -2.65f), order: -4);
        var game = stage.Controller(
            new Override_GP_Game_234_ChallengeController
            {
                OppTimeline = belt.Timeline,
                OppTimelineInitialJump = Conveyor.StartTime,
                SpriteHighlight = stage.Each(round => Props.Frame(160, 160, Hue.At(round.Index))),
                Host = stage.Cast.Host.Owner,
                coveyorBeltGearHandler = belt.Gears,
                conveyrBelt = belt.Belt,
                fadeMat = belt.Cover,
            }
        );
        Array.ForEach(Places, stage.OpenBox);
        stage.Rides(belt, game, Places);
        stage.KeepsWhatFollows();
        // Splits the pairs by index: the first thing of a pair goes to the upper counter at -1,
        // its partner to the lower one at -3.1.
        foreach (var (place, level) in ((int, float)[])[(0, -1), (1, -3.1f)])
        {
            var counter = stage
                .Prop(stage.Furniture.Table(780, 100).WithPivot(0.5f, 0.93f), new Vector2(0, level), order: -4)
                .Hidden();
            stage.Ending.Before.Show(counter);
            stage.Reunites(round => round.Lesson.Right[place].Picture, level, step: 1.7f, size: 1.5f);
        }
    }
}
