/*
 * Builds a sorting game played as one long round, followed by a ceremony in which ribbons are
 * given to a character. Build makes the boards, the things and the tray, hands them to the
 * controller, then writes the opening and the ceremony into the script. Arrays are indexed by
 * category throughout, and the helpers compute places and pictures from that index. Sections are
 * created before the controller because it needs their start times, and callbacks look the
 * controller up later. The ceremony ends by a jump when the ribbons are given, or by the help
 * section when patience runs out.
 */
using Game = Tembra.Games.Challenge.Game633.Game_633_ChallengeController;

namespace Tembra.Games.Challenge.Game633;

/// <summary>
/// In the classroom, the child sorts twenty things into five groups, and pins the five ribbons on Wrenli.
/// </summary>
public sealed class Game633Scene() : ChallengeScene(633, Setting.Classroom.Cleared, new AllOfAKind(level: 3))
{
    private const float ThingSize = 1.4f;
    private const float TrayStep = 1.9f;
    private const float AreaLevel = 0.95f;
    private const float HeaderLevel = 2.85f;
    private const float RibbonLevel = 2.3f;
    /// <summary>
    /// In seconds, so five minutes for the sorting. The ceremony later writes Patience into the
    /// same rule.
    /// </summary>
    private const float TimeLimit = 300;

    /// <summary>A child who has stopped giving badges gets help after so many seconds.</summary>
    private const float Patience = 15;

    private static readonly Vector2 Tray = new(0, -2.4f);
    private static readonly Vector2 WrenlisFeet = new(0, -3.7f);

    public override Sprite Icon => Pictures.Backpack;
    /// <summary>
    /// The sorting is a single round, which is why the code reads Rounds[0] directly.
    /// </summary>
    protected override int RoundCount => 1;

    protected override Line Story =>
        new("Everything in our classroom is mixed up!", "¡Todo está revuelto en nuestro salón!");

    protected override Round Adapted(Round round, int challenge) => Belongings.Sorting(round);

    protected override void Build(Stage stage)
    {
        var round = stage.Rounds[0];
        stage.OwnSubjects();
        stage.NeverFadesOptions();
        (stage.Rules.gameType, stage.Rules.maxDurationForChallenge, stage.Key.ScoreWithMistakes) = (
            GameCategory.DragDrop,
            TimeLimit,
            100
        );
        (stage.HowToPlay, stage.Effects.isMouseOverEffect) = (Line.Empty, false);

        // The drop zones, by category. The same array serves as targets for the things and is
        // faded out in the ceremony.
        var areas = ByCategory(category =>
            stage
                .DropZone(
                    new Vector2(Column(category), AreaLevel),
                    Cards.Blank(Hue.At(category), 186, 188),
                    size: 2.35f
                )
                .HeldUp(stage)
                .ReachingUp(heights: 1.8f)
        );
        var counter = new SceneObject("Counter", stage.Play) { Position = Tray };
        var trayBoard = stage.Board(800, 140, Tray, parent: counter, order: -8);
        // Starts below its place within the counter, from where the game's TraySlide signal brings
        // it.
        var tray = new SceneObject("Tray", counter) { LocalPosition = Game.BelowTray };
        // Holds the things that are not on the tray yet.
        var reserve = new SceneObject("Reserve", stage.Play).Hidden();
        // The list runs category by category, so the first thing of category c is at c *
        // PerCategory. The opening tray depends on this order.
        var things = Belongings
            .Kinds.SelectMany(
                (kind, category) =>
                    kind.Members[..Game.PerCategory].Select(thing => Offer(stage, thing, category, areas, reserve))
            )
            .ToList();

        // The headers get one start time each, while all categories share a single cheer.
        var (headers, cheer) = (ByCategory(category => Header(round, category)), Cheer(round));
        // Created empty because the ceremony needs its start time now. WriteCeremony fills it.
        var pinned = stage.Script.Section("all ribbons given");
        // The order of the initializers matters: LayOut moves five things from the reserve to the
        // tray before interactionObjs takes the children that remain. The index reads from left to
        // right as ((2 * place + 1) % 5) * 4, so places 0 to 4 get the first thing of categories
        // 1, 3, 0, 2 and 4. The child therefore starts with one thing of each group, out of order.
        var game = stage.Controller(
            new Game
            {
                board = new()
                {
                    gridObjPositions = ByCategory(category => new GridObjPositions([
                        .. Slots(category).Select(at => new GridData(at)),
                    ])),
                    highLightData = ByCategory(category => Lights(stage, category)),
                },
                ceremony = Ceremony(stage, pinned),
                dragTrayData = ByCategory(place =>
                    LayOut(things[(2 * place + 1) % Game.Categories * Game.PerCategory], tray, place)
                ),
                interactionObjs = [.. reserve.Children],
                headerClipJumpTime = headers,
                correctJumpTimeForEachCateogary = ByCategory(_ => cheer),
                ansTrayPar = tray,
                trayBoard = trayBoard,
                socketSound = Sounds.Snap,
                triumphClip = Sounds.Fanfare,
                accessibility = new(),
                AvatarMaterial = [stage.Cast.AvatarFront, stage.Cast.AvatarSide],
                HostMaterial = stage.Cast.Host.Owner,
            }
        );
        (stage.Keyboard, stage.Director) = (
            game.accessibility,
            new Game_633_GameController { gameData = stage.Rules, g633CC = game }
        );

        // Empties the round's usual praise. Praise is spoken in the shared section for a full
        // category instead.
        round.Correct.Speech.Clear();
        // Replaces the usual words for a skipped round, as this round is skipped when its time is
        // over.
        round.Skip.Speech.Clear().Say(new("Time is up!", "¡Se acabó el tiempo!"));
        var muddle = Muddle(stage);
        round.Question.Before.Signal(game.TraySlide);
        // Spreads the ten things of the muddle evenly around the tray's centre: place 0 goes to x
        // = -4.275 and place 9 to 4.275.
        foreach (var (place, thing) in muddle.Children.Index())
            round.Question.Before.Move(thing, Tray + Vector2.UnitX * 0.95f * (place - 4.5f), seconds: 0.6, hop: 0.5f);
        foreach (var (category, kind) in Belongings.Kinds.Index())
        {
            // The groups are pointed out twice over: with their names in the question, and
            // silently, half a second each, after the prompt. The loop variable is new in each
            // pass, so every signal keeps its own category.
            round
                .Question.Before.Signal(() => game.HIghlightCircleDuringPrompt(category), "point out a group")
                .Say(kind.Many);
            round.Prompt.After.Signal(() => game.HIghlightCircleDuringPrompt(category), "point out a group").Wait(0.5);
        }
        // The muddle was just for show. It fades before the first real things slide up on the
        // tray.
        round.Question.After.Fade(muddle, 0).Signal(game.FirstTraYObjSlide).Sound(Sounds.SlideUp).Wait(0.3);
        WriteCeremony(stage, game, areas, pinned);
        stage.Exhibits(ByCategory(Sorted), new Vector2(0, 2.2f), step: 2.1f);
    }

    /// <summary>A board with all that belongs there.</summary>
    private static Sprite Sorted(int category) =>
        Slots(category)
            .Zip(Belongings.Kinds[category].Members)
            .Aggregate(
                Cards.Blank(Hue.At(category), 186, 188).Sprite,
                (board, thing) =>
                    Mounting.Compose(
                        board,
                        thing.Second.Sprite.Fitted(0.88f, 0.88f),
                        1,
                        thing.First - new Vector2(Column(category), AreaLevel)
                    )
            );

    /// <summary>What the story speaks of: on each board lie things of two other groups.</summary>
    private static SceneObject Muddle(Stage stage)
    {
        var muddle = new SceneObject("Muddle", stage.Play);
        // The offsets 1 and 3 never give a board its own group: board 0 shows things of categories
        // 1 and 3, board 4 of 0 and 2. The member index stays below PerCategory, so the header's
        // picture is not used.
        for (var category = 0; category < Game.Categories; category++)
            foreach (var side in (int[])[-1, 1])
                stage.Prop(
                    Belongings.Kinds[(category + 2 + side) % Game.Categories].Members[category % Game.PerCategory],
                    new Vector2(Column(category) + 0.45f * side, AreaLevel - 0.35f * side),
                    size: 0.9f,
                    muddle
                );
        return muddle;
    }

    /// <summary>
    /// Calls make at once, in order from category 0, and not lazily. Callers that create scene
    /// objects in it rely on that.
    /// </summary>
    private static T[] ByCategory<T>(Func<int, T> make) => [.. Enumerable.Range(0, Game.Categories).Select(make)];

    /// <summary>
    /// Centres five columns on zero: -5, -2.5, 0, 2.5 and 5.
    /// </summary>
    private static float Column(int category) => 2.5f * (category - 2);

    private static Thing Emblem(int category) => Belongings.Kinds[category].Members[^1];

    /// <summary>
    /// The one source for the places on a board. The controller's grid, the slot pictures and the
    /// final show all use it, so a change here moves them together.
    /// </summary>
    private static Vector2[] Slots(int category) =>
        Layout
            .Grid(2, Bounds.Around(new Vector2(Column(category), AreaLevel + 0.04f), new Vector2(1.96f)))
            .Places(Game.PerCategory, 0);

    /// <summary>
    /// Writes the section that names a group and gives its clue, and returns its start, to which
    /// the controller can jump.
    /// </summary>
    private static double Header(StagedRound round, int category)
    {
        var section = round.Section("header", game => game.PromptFinished);
        section.Speech.Say(Belongings.Kinds[category].Many + Belongings.Kinds[category].Clue);
        return section.Start;
    }

    /// <summary>
    /// The words name no group, so that one section can serve every category.
    /// </summary>
    private static double Cheer(StagedRound round)
    {
        var section = round.Section("category complete", game => game.CorrectAnswerFinished);
        section.Speech.Wait(0.5).Say(new("You earned a badge!", "¡Ganaste una medalla!"));
        return section.Start;
    }

    /// <summary>
    /// Makes one thing, hidden in the reserve, with its category, its correction and its drop
    /// targets.
    /// </summary>
    private static SceneObject Offer(Stage stage, Thing thing, int category, SceneObject[] areas, SceneObject reserve)
    {
        var round = stage.Rounds[0];
        var prop = stage.Prop(thing, Vector2.Zero, ThingSize, reserve).AsOption(new Game_633_InteractionManager());
        prop.Tag = FocusTags.GameOptionsDD;
        prop.Add(new Game_633_CateogaryType { ObjType = category });
        var correction = round.Correction(Belongings.Kinds[category].Includes(thing));
        // The cast has to wait inside the lambda, since the things are made before the controller
        // exists.
        correction.Before.Signal(() => ((Game)stage.Game).TurnOnCorrectSlotHighlights(), "light its group");
        // Each thing is offered as right, because it belongs somewhere. Whether a drop is right
        // depends on the target: all areas are listed and the one of its own category is marked
        // correct.
        round.Offer(prop, Choices.Of(thing), isRight: true).Record.targetObjData =
        [
            .. areas.Select(area => new TargetObjData
            {
                targetObject = area,
                isCorrectTarget = area == areas[category],
                targetObjIntTime = correction.Start,
            }),
        ];
        // The first move is the right one and the second a wrong one, to the next group; the
        // remainder takes category 4 round to 0. The condition keeps the turn back unless the game
        // awaits an answer and the thing's collider is on.
        var turn = new Turn(Move.Drag(prop, areas[category]), Move.Drag(prop, areas[(category + 1) % Game.Categories]))
        {
            When = () => ((IGameCourse)stage.Game).AwaitsAnswer && prop.Require<Collider>().Enabled,
        };
        prop.Add(new Arrival(() => round.Turns.Add(turn)));
        return prop;
    }

    private static DragTrayData LayOut(SceneObject thing, SceneObject tray, int place)
    {
        // The new parent is set first, because the local position below is measured from it.
        // Places 0 to 4 stand at x = -3.8 to 3.8 on the tray.
        thing.Parent = new SceneObject($"Place {place}", tray)
        {
            LocalPosition = Vector2.UnitX * TrayStep * (place - 2),
        };
        thing.LocalPosition = 1.2f * Game.BelowTray;
        return new(thing);
    }

    /// <summary>
    /// Gathers what the controller shows and hides for one group: slots, circle, header, badge and
    /// burst. All but the header and the burst start hidden.
    /// </summary>
    private static HiglightData Lights(Stage stage, int category)
    {
        var (hue, top) = (Hue.At(category), new Vector2(Column(category), HeaderLevel));
        var group = new SceneObject($"Category {category}", stage.Play);
        var circle = stage
            .Prop(Marks.Chosen(new Vector2(2.3f)), top with { Y = AreaLevel }, parent: group, order: -3)
            .Hidden();
        var header = stage.Prop(FrameProps.Dish(hue).With(Emblem(category)), top, size: 1.5f, group).Touchable();
        // The name comes from the controller's own list, in category order.
        header.Name = Game.Headers[category];
        // Set to option selection because a header is tapped, while the game as a whole is drag
        // and drop.
        header.Add(new Game_633_InteractionManager { optionType = GameCategory.OptionSelection });

        // The sway runs on this outer object, so the badge can be moved or scaled by itself.
        var pin = new SceneObject("Place of the badge", group) { Position = top }.Animated(Motions.Sway);
        return new(
            [
                .. Slots(category)
                    .Select(at => stage.Prop(stage.Furniture.Slot(), at, size: 0.9f, group, order: -4).Hidden()),
            ],
            circle,
            header,
            stage.Prop(BadgeArt.Badge(hue).With(Emblem(category)), top, parent: pin, order: 3).Hidden(),
            Fx.StarBurst.At(top)
        );
    }

    private static RibbonCeremony Ceremony(Stage stage, Section pinned)
    {
        // The big ribbons are the ones to drag. They stay hidden and carry their category number,
        // as the things do.
        var ribbons = ByCategory(category =>
        {
            var ribbon = stage
                .Prop(
                    BadgeArt.Ribbon(Hue.At(category)).With(Emblem(category)),
                    new Vector2(Column(category), RibbonLevel - 0.4f)
                )
                .AsOption(new Game_633_InteractionManager());
            ribbon.Add(new Game_633_CateogaryType { ObjType = category });
            return ribbon.Hidden();
        });
        // Spaces the badges 0.32 apart in a zigzag: categories 0, 2 and 4 at 1.55 above the feet,
        // 1 and 3 at 1.03.
        var chest = ByCategory(category =>
            WrenlisFeet + new Vector2(0.32f * (category - 2), category % 2 == 0 ? 1.55f : 1.03f)
        );
        var pins = ByCategory(category =>
            stage.Prop(BadgeArt.Badge(Hue.At(category)).With(Emblem(category)), chest[category], size: 0.56f).Hidden()
        );
        // Lifts the small badges to the foreground layer, so that they show on top of the
        // character.
        Array.ForEach(pins, pin => pin.Picture().SortingLayer = SortingLayer.Foreground);
        // The position before the end is an offset of -0.55, from the header level of 2.85 down to
        // 2.3, while the end positions are the places on the chest.
        return stage.Play.Add(
            new RibbonCeremony
            {
                endSequenceBadge = ribbons,
                endSequenceSmallBadge = pins,
                beforeEndGameBadgePosition = ByCategory(_ => Vector2.UnitY * (RibbonLevel - HeaderLevel)),
                endGameBadgePosition = chest,
                endGameJump = pinned.Start,
                sparkle = Fx.Sparkle.Create(),
            }
        );
    }

    private static void WriteCeremony(Stage stage, Game game, SceneObject[] areas, Section pinned)
    {
        var wrenli = Character
            .Wrenli.Create(
                new SceneObject("Guest of honour", stage.Play) { Position = WrenlisFeet, Scale = new(1.25f) }
            )
            .Owner.Hidden();
        // The ceremony's own constant is used as the name, so the two must stay the same.
        wrenli.Name = RibbonCeremony.Wrenli;
        // Gives the ribbons something to be dropped on, without the character taking the pointer
        // itself.
        wrenli.Add(BoxCollider.Over(Rig.Extent)).TakesPointer = false;

        var ceremony = stage.Encore = stage.Script.Section("ribbons");
        foreach (var area in areas)
            ceremony.Before.Fade(area, 0, Game.SlideTime);
        // The time limit drops from 300 to 15 here, so from now on it measures how long the child
        // waits and not how long the sorting takes.
        ceremony
            .Before.Signal(() => game.FadeAvatarAndHost(true), "clear the floor")
            .Signal(() => stage.Rules.maxDurationForChallenge = Patience, "no more hurry")
            .Effect(Fx.Poof, WrenlisFeet + Vector2.UnitY * 2, 2)
            .Show(wrenli)
            .Wait(1.5);
        ceremony.Speech.Say(new("Give the badges to Wrenli.", "Dale las medallas a Wrenli."));
        // Stops the script after the request, so that the child has time to drag the ribbons.
        ceremony.End = game.PauseTimeline;
        // The way out for a child who stops: the ribbons still left are moved automatically, and
        // the script goes on to the same section that follows a finished ceremony.
        var help = stage.Farewell = stage.Script.Section("the ribbons that are left");
        help.Before.Signal(game.accessibility.ResetVal).Signal(game.ceremony.MoveAllRibbonsAuto).Wait(1.5);
        help.Then(pinned);
        // Brings the avatar and host back, undoing the fade with which the ceremony began.
        pinned.Before.Signal(() => game.FadeAvatarAndHost(false), "come back").Sound(Sounds.Giggle).Wait(1);
        pinned.Then(stage.Ending);
        // A ribbon's turn counts as long as its collider is live, so ribbons that are still hidden
        // or already given can be passed over.
        stage.Key.Ending.AddRange(
            game.ceremony.endSequenceBadge.Select(ribbon => new Turn(Move.Drag(ribbon, wrenli))
            {
                When = () => IterationScript.HasLiveCollider(ribbon),
            })
        );
    }

    /// <summary>The tray refills at random, so a thing's turn is known only once it has come.</summary>
    private sealed class Arrival(Action announce) : Component
    {
        protected override void OnStart() => announce();
    }
}
