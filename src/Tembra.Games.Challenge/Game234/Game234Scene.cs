using Tembra.Games.Sets.Belts;

namespace Tembra.Games.Challenge.Game234;

/// <summary>
/// At the market, the child picks two of a kind off the belt, and each pair is packed into a box for the wagon.
/// </summary>
public sealed class Game234Scene() : ChallengeScene(234, Setting.Market.Cleared, new FindBothOfAKind(level: 3))
{
    private const int WithFruits = 1;
    private const int WithTools = 3;
    private const float BoxSize = 0.75f;
    private const double HopTime = 0.7;
    private static readonly Vector2 Table = new(-2.1f, -2.65f);
    private static readonly Vector2 Wagon = new(2.9f, -3.9f);

    protected override Line Story =>
        new("Help me pack boxes for the wagon!", "¡Ayúdame a empacar cajas para la carreta!");

    /// <summary>Nobody packs a hand or a mouth. And the wagon is a vehicle itself, so no others are asked for.</summary>
    protected override bool Suits(Round round, int challenge) =>
        round.Right.Concat(round.Wrong).All(choice => ((Thing)choice.Value).Topic != Topic.Body)
        && (challenge == WithFruits || ((Thing)round.Right[0].Value).Topic != Topic.Vehicles);

    /// <summary>That leaves this level two kinds short, so it borrows the fruits of an easier one, and later tools.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge switch
        {
            WithFruits => Borrowed(level: 2, Topic.Food),
            WithTools => Borrowed(Lesson.TopLevel, Topic.Tools),
            _ => round,
        };

    private Round Borrowed(int level, Topic topic) =>
        new FindBothOfAKind(level)
            .Rounds(Language, RoundCount, Number)
            .First(other => other.Right[0].Value is Thing thing && thing.Topic == topic);

    protected override void Build(Stage stage)
    {
        var belt = new Conveyor(stage, itemHeight: 0.95f);
        stage.Prop(stage.Furniture.Table(360, 100).WithPivot(0.5f, 0.93f), Table, order: -4);
        var game = stage.Controller(
            new Game234_ChallengeConOverrideScript
            {
                OppTimeline = belt.Timeline,
                OppTimelineInitialJump = Conveyor.StartTime,
                SpriteHighlight = stage.Each(round => Props.Frame(160, 160, Hue.At(round.Index + 2))),
                Host = stage.Cast.Host.Owner,
                coveyorBeltGearHandler = belt.Gears,
                conveyrBelt = belt.Belt,
                fadeMat = belt.Cover,
            }
        );
        Vector2[] places = [Table + new Vector2(-0.9f, 0.9f), Table + new Vector2(0.9f, 0.9f)];
        Array.ForEach(places, stage.OpenBox);
        stage.Rides(belt, game, places);
        stage.KeepsWhatFollows();
        var wagon = stage.Standing(Pictures.Wagon, Wagon, size: 3, order: 2);
        foreach (var round in stage.Rounds)
        {
            var box = stage.Prop(Pictures.Box, Table + new Vector2(0, 0.5f), BoxSize, wagon, order: 1).Hidden();
            var (row, column) = Math.DivRem(round.Index, 3);
            round.Solved.After.Effect(Fx.Poof, box, 2).Sound(Sounds.Poof).Show(box);
            foreach (var packed in round.Options.Where(option => option.IsRight))
                round.Solved.After.Hide(packed.Record.targetObjData[0].targetObject!);
            round
                .Solved.After.Move(
                    box,
                    Wagon + new Vector2(0.7f * column + 0.35f * row - 0.9f, 1.75f + 0.55f * row),
                    HopTime,
                    hop: 1
                )
                .Wait(HopTime)
                .Sound(Sounds.Thud);
        }
        stage.Ending.Before.Move(wagon, Wagon with { X = 0 }, HopTime).Wait(HopTime);
        ListWhatIsPacked(stage);
    }

    /// <summary>The boxes are shut, so a board over the wagon tells what is in them.</summary>
    private static void ListWhatIsPacked(Stage stage)
    {
        var middle = new Vector2(0, 1.7f);
        var board = stage.Board(860, 136, middle).Hidden();
        foreach (var round in stage.Rounds)
            stage.Prop(
                Cards
                    .Blank(Hue.At(round.Index), 300, 190)
                    .With(Groups.Line([.. round.Lesson.Right.Select(packed => packed.Picture)])),
                middle + Vector2.UnitX * stage.InRow(round, 2.08f),
                size: 1.95f,
                board,
                order: 1
            );
        stage.Ending.Before.Show(board);
    }
}
