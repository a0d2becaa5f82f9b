/*
 * Builds a stage where each round's guest stands on a shelf, and an ending in which the guests sit
 * down at a table to share the pie. Build sets up the subjects, the controller and the answer
 * frames first, then the shelf with its guests, and last the ending. Guests and Seats are read
 * with the same index, so they must stay equally long and cover each round.
 */
using Tembra.Games.Guided.Sets.HandLed;
using Tembra.Games.Sets.Pies;

namespace Tembra.Games.Guided.Game608;

/// <summary>
/// In the kitchen, the child counts the equal slices of a pie, and each pie brings a guest to the table.
/// </summary>
public sealed class Game608Scene() : GuidedScene(608, Setting.Kitchen, new EqualParts(level: 3))
{
    private const float ShelfTop = 0.55f;
    private const float TableTop = -2.6f;
    private static readonly Thing[] Guests =
    [
        Pictures.Squirrel,
        Pictures.Owl,
        Pictures.Chick,
        Pictures.Snail,
        Pictures.Bird,
    ];
    /// <summary>
    /// Horizontal places, right and left in turn and moving outwards.
    /// </summary>
    private static readonly float[] Seats = [2.5f, -2.5f, 3.6f, -3.6f, 4.7f];

    public override Sprite Icon => Pictures.Pie;

    protected override Line Story =>
        new("Our friends are coming to share some pie!", "¡Nuestros amigos vienen a compartir un pay!");

    protected override void Build(Stage stage)
    {
        stage.Subjects(new() { IsBare = true, Area = Bounds.Around(new Vector2(0, 2.4f), new Vector2(3.8f)) });
        var game = stage.Controller(new Override_GP_Game_608_ChallengeController());
        _ = new Frames(stage, FrameProps.Dish, new() { Size = new(2.2f), Layout = Layout.Table(TableTop) });
        stage.LeadsByHand(game);
        stage.RocksHint(game.InfiniteWiggle);

        stage.KeepsWhatFollows();
        var shelf = stage.Shelf(860, new Vector2(0, ShelfTop), order: -12);
        var stand = stage.StandsPlate(new Vector2(0, ShelfTop));
        var guests = stage.Each(round =>
            stage.Standing(Guests[round.Index], new Vector2(Seats[round.Index], ShelfTop), size: 1.2f)
        );
        stage.Earns(round => guests[round.Index], Sounds.Munch);
        var table = stage
            .Prop(stage.Furniture.Table(820, 100).WithPivot(0.5f, 0.93f), new Vector2(0, TableTop), order: -8)
            .Hidden();
        stage.Ending.Before.Show(table);
        // They keep their order, so that nobody flies through anybody.
        int[] order = [.. Enumerable.Range(0, Guests.Length).OrderBy(guest => Seats[guest])];
        // Sorted by seat, from -3.6 to 4.7, the order is 3, 1, 0, 2, 4: snail, owl, squirrel,
        // chick, bird.
        var seated = stage.SharesPie([.. order.Select(guest => Guests[guest].Sprite)], TableTop, stand, shelf);
        foreach (var (waiting, guest) in order.Select(guest => guests[guest]).Zip(seated))
        {
            // Read now, because the signal below later puts the seated guest where its waiting
            // twin stood, and the move needs the way back to the seat.
            var seat = guest.Position;
            stage
                .Ending.Before.Hide(waiting)
                .Signal(() => guest.Position = waiting.Position, "come over from the shelf")
                .Move(guest, seat, seconds: 0.7, hop: 0.5f);
        }
        stage.Exhibits(stage.NumbersFound(_ => FrameProps.Dish(Hue.Blue)), new Vector2(0, 2.2f), step: 1.9f);
    }
}
