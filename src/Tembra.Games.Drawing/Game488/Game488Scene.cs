/*
 * Builds five counting rounds, from 4 fish up to 9 lobsters, and a treasure chest to close them.
 * Build makes the oval easel and an invisible chest first, because the challenge controller takes
 * both; WriteCountingRounds then fills in the rounds for the finished game. The local function
 * Shoal lays out a round's animals above the easel. The chest passes through two hands: the
 * controller fades it in once the last animals leave, and the ending written here shrinks it and
 * moves it aside for the gallery.
 */
namespace Tembra.Games.Drawing.Game488;

/// <summary>
/// On the sea bed the child counts the animals that swim by, writes their number, and finds a treasure.
/// </summary>
public sealed class Game488Scene()
    : DrawingScene(
        488,
        Setting.UnderWater,
        new CountTheseAndWrite(
            level: 3,
            new(Pictures.Fish.With(Pictures.TropicalFish), 4),
            new(Pictures.Orca, 7),
            new(Pictures.Octopus, 5),
            new(Pictures.Squid, 8),
            new(Pictures.Lobster, 9)
        )
    )
{
    private const int PerRow = 5;
    private const float Pitch = 1.7f;
    private const int ChestOrder = 61;
    private const float ChestBesideGallery = 0.62f;
    private const double MakingRoom = 0.6;

    /// <summary>
    /// The oval is 5.8 wide and 3.8 high with its centre at (0, -1.5), where the chest and its puff
    /// are placed as well. Its top at 0.4 has to stay below the lower row of animals, which is at
    /// 1.65.
    /// </summary>
    private static readonly Bounds Oval = new(new(-2.9f, -3.4f), new(2.9f, 0.4f));

    protected override Line Story =>
        new("Our sea friends know the way to a treasure!", "¡Nuestros amigos del mar saben dónde hay un tesoro!");

    protected override void Build(Stage stage)
    {
        var (easel, reminders) = (stage.OvalEasel(Surfaces.Dune, Oval), new Reminders(stage));
        easel.Add(new Game_488_Override_PaintManger());
        // It stays when the hill of sand gives way to the gallery.
        var treasure = stage
            .Prop(Pictures.TreasureChest, Oval.Center, size: 3.4f, stage.Backdrop, order: ChestOrder)
            .Picture();
        // Transparent rather than inactive, since the controller brings the chest in by fading
        // this same renderer to 1.
        treasure.Alpha = 0;
        var game = stage.Opportunities(
            easel,
            reminders,
            new Game_488_Override_ChallengeController
            {
                OpportunityCountableObjects = stage.Each(Shoal),
                ovalDrawingCanvs = easel.Rim(),
                seaShells = stage.SeaShells(),
                EndGameSegmentImage = treasure,
                PoofMiddleOfScreen = new Poof(Oval.Center, size: 2.5f),
            },
            new Game_488_Override_DrawingGameManager { gameData = stage.Rules },
            new Game_488_Override_ScreenshotHandler(),
            showsTask: false
        );

        stage.WriteCountingRounds(game, easel, reminders);
        // ScaleTo and Move share the same 0.6 seconds, so the chest shrinks to 0.62 while it
        // slides to the lower right.
        stage
            .Ending.Before.Say(new("We have found the treasure!", "¡Encontramos el tesoro!"))
            .Wait(1)
            .Signal(() => treasure.Owner.ScaleTo(ChestBesideGallery, MakingRoom), "make room for the gallery")
            .Move(treasure.Owner, new Vector2(4, -3.05f), MakingRoom);

        SpriteRenderer[] Shoal(StagedRound round)
        {
            var count = round.Lesson.Quantities[0].Count;
            // Centres the first row and lifts it when a second one is needed. Four fish start at x
            // = -1.7 * 3 / 2 = -2.55 and y = 2.4; nine lobsters start at x = -1.7 * 4 / 2 = -3.4
            // and y = 3.05, with the second row half a pitch further right at -2.55 and 1.4 lower.
            var first = new Vector2(-Pitch * (Math.Min(count, PerRow) - 1) / 2, count > PerRow ? 3.05f : 2.4f);
            return stage.Countables(
                round,
                PerRow,
                size: count > PerRow ? 1.2f : 1.5f,
                // Whoever hops below does so between two others.
                (column, row) => first + new Vector2(Pitch * (column + row / 2f), -1.4f * row),
                Motions.Bob
            );
        }
    }
}
