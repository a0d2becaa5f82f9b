using Tembra.Games.Sets.Belts;

namespace Tembra.Games.Guided.Game234;

/// <summary>
/// At the market, goods ride past on a conveyor belt, and the child picks the two of one kind for the table.
/// </summary>
public sealed class Game234Scene() : GuidedScene(234, Setting.Market.Cleared, new FindBothOfAKind(level: 1))
{
    private static readonly Vector2[] Places = [new(-1.2f, -1.75f), new(1.2f, -1.75f)];

    protected override Line Story => new("Here come new things for the market!", "¡Ya llegan cosas nuevas al mercado!");

    /// <summary>Nobody packs a hand or a mouth.</summary>
    protected override bool Suits(Round round, int challenge) =>
        round.Right.Concat(round.Wrong).All(choice => ((Thing)choice.Value).Topic != Topic.Body);

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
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
        stage.ForgiveMistakes();
        Array.ForEach(Places, stage.OpenBox);
        stage.Rides(belt, game, Places);
        stage.Reunites(
            stage.Rounds.SelectMany(round => round.Lesson.Right).Select(found => found.Picture),
            level: -3.2f,
            step: 1.05f,
            size: 1.05f,
            middle: 0.15f
        );
    }
}
