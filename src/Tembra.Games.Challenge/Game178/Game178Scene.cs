/*
 * Stages four card rounds in which a right tap may release a building, then a fifth challenge in
 * which all of them can be moved about. Build creates the plots, the bottom row, the buildings and
 * the fountain before it hands them to the controller, and list positions serve as slot numbers on
 * both sides. From the second round on, Builds adds a drag prompt and a reaction section and
 * returns their start times, to which the controller jumps. ShowYard swaps the waiting buildings
 * with the cards, and reads from each building's isOnBottomBoard whether it is still waiting.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game178;

/// <summary>
/// On the coast, the child finds the places of a town, builds each where they like, and rearranges it all.
/// </summary>
public sealed class Game178Scene()
    : ChallengeScene(178, Setting.Coast.Without("rock", "bush"), new TownPlaces(level: 2))
{
    private const int Plots = 5;
    /// <summary>
    /// Index of the plot that the fountain holds from the start. The rounds therefore build on
    /// plots 0, 1 and 3, and plot 4 stays free for the last arranging.
    /// </summary>
    private const int Square = 2;
    private const float Small = 1.35f;
    private const float Plot = 1.85f;
    private const float Bottom = -3.05f;
    private const double YardTime = 0.4;

    private static readonly Line Arrange = new(
        "Now build the town your way. Drag the places to any spot along the street.",
        "Ahora arma el pueblo a tu gusto. Arrastra los lugares a cualquier sitio junto a la calle."
    );

    /// <summary>
    /// The grass is the overlap of the land with a copy of itself moved by 10 units, so a strip of
    /// the sand painted first stays visible along the edge.
    /// </summary>
    private static readonly Sprite Headland = Drawn.Sprite(
        "green headland",
        s =>
        {
            // It lies behind the shores on both sides.
            var land = Forms.Curve("M0-126H380Q490-126 560-50V60H0Z").Paired - Terrain.Bank.Moved(-640, -464).Paired;
            s.Flat(land, Paints.Sand);
            s.Flat(land & land.Moved(0, 10), Paints.Grass.Light(0.25f));
        }
    );

    protected override Line Story =>
        new("We are building a town by the sea!", "¡Estamos construyendo un pueblo junto al mar!");
    /// <summary>
    /// The last challenge has no round of its own, since it runs in the encore: 5 - 1 = 4 rounds.
    /// </summary>
    protected override int RoundCount => Game_178_ChallengeController.FreeOpportunity - 1;

    protected override void Build(Stage stage)
    {
        stage.Rules.timeoutType = TimeoutCategory.AutoComplete;
        // The score is shared over five challenges, not four rounds, so one challenge is worth 100
        // / 5 = 20.
        stage.Key.ScoreWithMistakes = stage.Key.ScoreWhenIdle = 100 / Game_178_ChallengeController.FreeOpportunity;
        stage.Options(
            new()
            {
                Size = new(1.85f),
                Layout = Layout.Row(Bottom - 0.07f, width: 8.1f),
                Input = () => new Game_178_InteractionManager(),
            }
        );
        stage.Prop(Headland, new Vector2(0, -0.8f), order: -10);
        stage.Prop(Signs.Street, new Vector2(0, -1.7f), order: -9);
        var yard = new SceneObject("Yard", stage.Play);
        stage.Prop(stage.Furniture.Tray(720, 124), new Vector2(0, Bottom), parent: yard, order: -9);
        var green = Dashes(Hue.Green);
        SceneObject[] plots = [.. Layout.Row(y: -0.45f).Places(Plots, 0).Select(at => stage.DropZone(at, green, Plot))];
        // One bottom slot for each round, at the index of that round. The fountain starts on the
        // board and has no slot here, but it can be sent to one when a waiting building is dropped
        // on it.
        SceneObject[] bottom =
        [
            .. Layout
                .Row(Bottom, width: 8.4f)
                .Places(stage.Rounds.Count, 0)
                .Select(at => stage.Prop(stage.Furniture.Slot(), at, Small, yard, order: -8)),
        ];
        var buildings = stage.Each(round =>
            Building(stage, round.Right.Choice.Picture, bottom[round.Index], round.Index)
        );
        // Building makes everything as if it waited in the bottom row, so the fountain is then
        // marked as standing on the board. Its scale of 1.3 is the one that the controller gives
        // to buildings there.
        var fountain = Building(stage, Pictures.Fountain, plots[Square], Square);
        (fountain.Scale, fountain.Require<Game_178_InteractionManager>().isOnBottomBoard) = (new Vector2(1.3f), false);

        // The cards take the place of what is still to be built, so that nothing is there twice.
        void ShowYard(bool isOpen)
        {
            // The filter runs anew at each call, so buildings already on the board stay visible.
            // The fountain is asked too, because the free arranging can move it to the bottom row.
            var waiting = buildings
                .Append(fountain)
                .Where(one => one.Require<Game_178_InteractionManager>().isOnBottomBoard);
            // Hiding acts on the parent that Building wraps around each picture, which leaves the
            // building's own position and scale alone. The opacity starts at 0 so that an opened
            // yard fades in.
            foreach (var thing in waiting.Select(building => building.Parent!).Prepend(yard))
            {
                (thing.Active, thing.Opacity) = (isOpen, 0);
                thing.FadeTo(1, YardTime);
            }
        }
        stage.Every(round => round.Question.Before).Signal(() => ShowYard(false), "make room for the cards");

        // The first round only has its card, so segments[0] belongs to the second round. The plots
        // are listed in the order in which the controller fills free ones, which keeps the
        // demonstrated drags in line with buildings placed without the child.
        var segments = stage
            .Rounds.Skip(1)
            .Zip(
                [plots[0], plots[1], plots[3]],
                (round, plot) => Builds(stage, round, buildings[round.Index], plot, ShowYard)
            )
            .ToList();
        var button = stage.GreenButton().Hidden();
        // Slot numbers are positions in these lists, so plots and the occupancy array must keep
        // the same order and length. At the start the array is null except at index 2, where the
        // fountain stands.
        var game = stage.Controller(
            new Game_178_ChallengeController
            {
                greenDashSprite = green,
                blueDashSprite = Dashes(Hue.Blue),
                boardTargetSlotList = plots,
                bottomTargetSlotList = bottom,
                boardTargetOccupiedByObject = [.. plots.Select(plot => plot == plots[Square] ? fountain : null)],
                opp2DragObj = buildings[1],
                opp2DragSecPromptTime = segments[0].Prompt,
                opp2DragReactionTime = segments[0].Reaction,
                opp3DragObj = buildings[2],
                opp3DragSecPromptTime = segments[1].Prompt,
                opp3DragReactionTime = segments[1].Reaction,
                opp4DragObj = buildings[3],
                opp4DragSecPromptTime = segments[2].Prompt,
                opp4DragReactionTime = segments[2].Reaction,
                opp5GreenButtonReactionTime = stage.Ending.Start,
                objSocketAudioClip = Sounds.Snap,
                greenButtonAudioClip = stage.Clip(Patter.PressGreen),
                greenButtonObj = button,
                opp5Animator = buildings[0]
                    .Parent!.Add(new Animator { States = new AnimationSet(Motions.Bob), Enabled = false }),
            }
        );
        // After a skip the building still has to reach the board, or the town would lack it later.
        // The wait equals the time of its move, so the script goes on when it has arrived.
        foreach (var (round, building) in stage.Rounds.Zip(buildings).Skip(1))
            round
                .Skip.After.Signal(() => game.BuildFrom(round.Right.Object, building), "build it")
                .Wait(Game_178_ChallengeController.BuildingTime);
        button.OnTap(game.GreenButtonPressed, when: () => StaticGameValues.CanClickGameOptions);
        stage.Intro.Before.Signal(game.UpdateTargetSprites);

        // The yard opens before the line is spoken, and dragging is allowed only at the end of the
        // section through StartDragSection. The first building is the one still waiting, as its
        // round never asked for it to be placed.
        stage.Encore = stage.Script.Section("free arranging");
        stage.Encore.Speech.Signal(() => ShowYard(true), "bring what is left");
        stage.Encore.Speech.Signal(() => game.opp5Animator.Enabled = true, "stir the spare building").Say(Arrange);
        stage.Encore.End = game.StartDragSection;
        // The order matters: the button is hidden until the first drop of the free arranging, so
        // the drag to the last plot comes before the tap.
        foreach (var move in (Move[])[Move.Drag(buildings[0], plots[^1]), Move.Tap(button)])
            stage.Key.Ending.Add(new Turn(move) { When = () => StaticGameValues.CanClickGameOptions });
        // The last challenge is recorded before anything is cleared. ShowYard(false) then removes
        // only what still waits below, and the bus drives past the finished town from x = 4.5 to
        // -4.5.
        var bus = stage.Standing(Pictures.Bus, new Vector2(4.5f, -2), size: 1.3f, order: 20);
        stage
            .Ending.Before.Signal(game.AddDataForLastOpp)
            .Hide(button)
            .Signal(() => ShowYard(false), "clear what is left over")
            .Sound(Sounds.Horn)
            .Move(bus, bus.Position with { X = -4.5f }, 3);
    }

    private static Sprite Dashes(Hue hue) => Signs.Plot(hue).Fitted(Plot, Plot);

    /// <summary>
    /// The slot is first read as one in the bottom row, because isOnBottomBoard starts as true.
    /// Each picture gets a parent of its own, which ShowYard and BuildFrom use to hide it or bring
    /// it back.
    /// </summary>
    private static SceneObject Building(Stage stage, Sprite picture, SceneObject at, int slot) =>
        stage
            .Prop(picture, at.Position, Small, new SceneObject("Building", stage.Play))
            .AsOption(
                new Game_178_InteractionManager
                {
                    objInteractionType = Game_178_InteractionManager.InteractionType.DragDrop,
                    targetOccupiedID = slot,
                }
            )
            .OnShadow();

    /// <summary>
    /// Adds the building step to a round and returns the start times of its prompt and its
    /// reaction. It runs before the controller is created, so stage.Game is read only inside
    /// lambdas that are called later.
    /// </summary>
    private static (double Prompt, double Reaction) Builds(
        Stage stage,
        StagedRound round,
        SceneObject building,
        SceneObject plot,
        Action<bool> showYard
    )
    {
        var place = (Thing)round.Right.Choice.Value;
        var dragIt = new Line(
            $"Drag {place.English.The} onto a green square.",
            $"Arrastra {place.Spanish.The} a un cuadro verde."
        );
        var (prompt, reaction) = (
            round.Section("drag prompt", game => game.PromptFinished),
            round.Section("built", game => game.CorrectAnswerFinished)
        );
        // Ties the building to this challenge. IsDraggable compares the number with ChallengeId,
        // so buildings of other rounds stay put until the free arranging.
        building.Require<Game_178_InteractionManager>().challengeIDForInteraction = round.Number;
        round
            .Correct.After.Signal(() => stage.Game.FadeAllOptions(YardTime), "clear the cards")
            .Signal(() => showYard(true), "bring what can be built");
        Steps.Together([round.Correct.After, prompt.Speech]).Play(building, Motions.Hop).Say(dragIt);
        round.Correct.End = () => ((Game_178_ChallengeController)stage.Game).StartDragSection();
        reaction.Speech.Effect(Fx.Sparkle, building).Say(new("What a good spot!", "¡Qué buen lugar!"));
        // The drag is due only once the card has been answered and input is open, since before
        // that the building is hidden behind the cards' turn.
        round.Turns.Add(
            new Turn(Move.Drag(building, plot))
            {
                When = () => StaticGameValues.CanClickGameOptions && stage.Game.challengeCompleted,
            }
        );
        return (prompt.Start, reaction.Start);
    }
}
