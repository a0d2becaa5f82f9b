/*
 * Builds an addition game played by dragging: two pens of animals, twelve number tiles, and three
 * boxes for the two counts and their sum. Build lays out tiles, boxes and pens first, because the
 * controller takes arrays made from them, then has Direct give each round its valid targets,
 * speech and cues, and lets RingTheBell add the hammer ending. Tiles, boxes and counts are tied
 * together by index: tile n is pieces[n - 1], and a round's numbers follow the order of the boxes.
 * The methods run while the scene is built; the steps and lambdas they leave behind play later.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.EquationBoxes;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Challenge.Game613;

/// <summary>
/// At a fair in the hills, the child writes how many raccoons and bears have come, and then rings the bell.
/// </summary>
public sealed class Game613Scene()
    : ChallengeScene(
        613,
        Setting.Hills.Without("tree", "pines"),
        new AddingGroups(
            level: 4,
            [
                [2, 3],
                [4, 2],
                [3, 5],
                [6, 4],
                [5, 6],
            ],
            [Pictures.Raccoon, Pictures.Bear.With(Actor.Bear.Portrait)]
        )
    )
{
    /// <summary>
    /// Must cover the largest sum, here 5 + 6 = 11, since Direct looks tiles up as pieces[number -
    /// 1]. The spare 12 fits no round, and Direct relies on that for its wrong moves.
    /// </summary>
    private const int Numbers = 12;
    private const int PerRow = 3;
    private const float PenLevel = 2.25f;
    private const float SumLevel = -0.2f;
    private const float BoxSize = 1.5f;
    private const float TileSize = 1.22f;
    private static readonly float[] PenX = [-2.45f, 2.45f];
    /// <summary>
    /// First group, second group, sum. Board makes the boxes in this order and Direct pairs them
    /// with the sentence by index; the plus and equals signs stand halfway between, at -1.5 and
    /// 1.5.
    /// </summary>
    private static readonly float[] BoxX = [-3, 0, 3];
    private static readonly Vector2 TowerFoot = new(0, -2.8f);

    /// <summary>From there the child reaches the handle as the hammer strikes.</summary>
    private static readonly Vector2 StrikingPlace = new(3.3f, -0.1f);

    private static readonly AnimationClip Leaving = new AnimationClip("Fade_Out", 0.35f, ClipEnd.Hold).Fade(
        "",
        (0, 1),
        (0.35f, 0)
    );

    private static readonly Sprite Tower = Drawn.Sprite(
        "bell tower",
        s =>
        {
            s.Shadow(0, 0, 130);
            s.Bold(Box(-40, -450, 80, 440, 16), Paints.Linen, 4);
            // Six stripes, 66 apart and 56 high, leave gaps of 10: the first begins at -436 and
            // the last ends at -50, just above the foot at -40.
            for (var band = 0; band < 6; band++)
                s.Flat(Box(-30, -436 + 66 * band, 60, 56, 8), new Ink(Hue.At(band).Color));
            s.Line("M0-440V-40", Ink.Dusk, 5);
            s.Bold(Box(-110, -40, 220, 40, 10), Paints.Cherry, 5);
        }
    );

    private static readonly Sprite Lawn = Drawn.Sprite(
        "lawn at the fair",
        s => s.Fade(Box(-388, -118, 776, 236), Paints.Grass.Light(0.75f), Paints.Grass.Light(0.45f))
    );

    public override Sprite Icon => Actor.Bear.Portrait;

    protected override Character Host => Character.Qaro;

    protected override Line Story =>
        new("The raccoons and the bears have come to the fair!", "¡Los mapaches y los osos vinieron a la feria!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.OwnSubjects();
        // The numbers lie ready: nobody writes them.
        stage.Intro.Speech.Say(Patter.Opening(Story, new("Let's add!", "¡Vamos a sumar!")));
        stage.NeverFadesOptions();
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.Keyboard = new Override_Game_613_KeyboardAccessibilityManagerGenericScript();
        stage.HowToPlay = new("Drag a number into each box.", "Arrastra un número a cada casilla.");
        stage.Decoration(Fairground.Tent, new Vector2(-6.5f, -0.9f), size: 3.2f);
        stage.Decoration(Fairground.StandingBigWheel, new Vector2(6.5f, -0.9f), size: 3.6f);
        var booth = new SceneObject("Booth", stage.Play);
        var (pieces, boxes) = (Pieces(stage, booth), Board(stage, booth));
        var groups = stage.Each(_ => new SceneObject("Animals", stage.Play).Hidden());
        var animals = stage.Each(round => new AnimalsData(
            Pen(stage, round, 0, groups[round.Index]),
            Pen(stage, round, 1, groups[round.Index])
        ));
        // Opened before the controller, which takes its start as QaroJumpTime; RingTheBell fills
        // in the steps later.
        var strike = stage.Script.Section("ring the bell");
        var game = stage.Controller(
            new Override_Game_613_ChallangeController
            {
                Avatars = [stage.Cast.AvatarFront, stage.Cast.AvatarSide],
                NumberSpriteRenderer = Array.ConvertAll(pieces, Scenery.Picture),
                AnswerBoxSpriteRenderer = Array.ConvertAll(boxes, Scenery.Picture),
                AnswerBoxNumberSpriteRenderer = Array.ConvertAll(
                    boxes,
                    box => stage.Prop(Choices.Gap, box.Position, parent: booth).Hidden().Picture()
                ),
                animalsP = groups,
                AnimalData = animals,
                equationBox = Array.ConvertAll(
                    animals,
                    sides => new CalculationBox_Game_613([.. sides.LeftAnimals, .. sides.RightAnimals])
                ),
                QaroJumpTime = strike.Start,
                endGameSparkle = Fx.Firework.At(TowerFoot + new Vector2(0, 6)),
                hammer = stage
                    .Prop(Pictures.Hammer, TowerFoot + new Vector2(2.3f, 0.9f), size: 2)
                    .AsOption(new Override_Game_613_InteractionManager())
                    .Hidden(),
            }
        );
        foreach (var round in stage.Rounds)
            Direct(round, game, pieces, boxes);
        RingTheBell(stage, game, booth, strike);
        stage.Reunites(stage.Rounds[0].Lesson.Quantities.Select(group => group.Thing.Sprite), level: -2.3f, size: 2);
        stage.PutsUpSigns("+", stage.Each(NumbersOf), level: -3.9f);
    }

    private static int[] NumbersOf(StagedRound round)
    {
        var groups = round.Lesson.Quantities.Select(group => group.Count).ToArray();
        return [.. groups, groups.Sum()];
    }

    private static SceneObject[] Pieces(Stage stage, SceneObject booth)
    {
        var tray = Bounds.Around(new Vector2(0, -2.47f), new Vector2(9.4f, 2.7f));
        var numerals = Mounting.All(
            [.. Enumerable.Range(1, Numbers).Select(number => Lettering.Of(number))],
            _ => Cards.Blank(Hue.Green)
        );
        return
        [
            .. Layout
                .Grid(Numbers / 2, tray)
                .Places(Numbers, 0)
                .Select(
                    (at, index) =>
                    {
                        // Tile and slot share a parent and a place; the slot starts hidden and
                        // takes its name from the interaction class's MarkerName, so the two must
                        // stay in step. The tiles must keep counting order, as index 0 stands for
                        // 1.
                        var home = new SceneObject("Number", booth) { Position = at };
                        var piece = stage
                            .Prop(numerals[index].Whole, at, TileSize, home)
                            .AsOption(new Override_Game_613_InteractionManager());
                        stage
                            .Prop(stage.Furniture.Slot(), at, TileSize, home)
                            .Named(Override_Game_613_InteractionManager.MarkerName)
                            .Hidden();
                        return piece;
                    }
                ),
        ];
    }

    private static SceneObject[] Board(Stage stage, SceneObject booth)
    {
        stage.SectionedBoard(lines: [-1.05f, 0.65f], booth);
        stage.Prop(Lawn, new Vector2(0, PenLevel - 0.08f), parent: booth, order: -12);
        stage.PartsGroups(new Vector2(0, PenLevel), height: 2.7f, booth);
        stage.Prop(Lettering.Of("+"), new Vector2(-1.5f, SumLevel), parent: booth);
        stage.Prop(Lettering.Of("="), new Vector2(1.5f, SumLevel), parent: booth);
        return Array.ConvertAll(
            BoxX,
            x =>
            {
                var box = stage.DropZone(new Vector2(x, SumLevel), size: BoxSize, parent: booth);
                // It is as large to drop on, but a number hides all of it.
                box.Picture().Sprite = stage.Furniture.Slot().Fitted(0.95f * TileSize, 0.95f * TileSize);
                return box;
            }
        );
    }

    private static SceneObject[] Pen(Stage stage, StagedRound round, int side, SceneObject group)
    {
        var (thing, count) = round.Lesson.Quantities[side];
        // Four stand two by two, and a last row that is not full stands in the middle.
        var perRow = count == 4 ? 2 : PerRow;
        // Places run right and down from the first animal, so the start moves half the block's
        // width left and half its height up. For five animals, Min(5, 3) gives 1 - 3 = -2 and 4 /
        // 3 gives 1 in whole numbers; halved, that is one target left and half a target up.
        var corner =
            new Vector2(PenX[side], PenLevel)
            + Scenery.SmallestTarget * new Vector2(1 - Math.Min(count, perRow), (count - 1) / perRow) / 2;
        // Shifts a short last row by half a place for each missing animal: with five, index 3 has
        // 3 * 2 - 5 = 1 missing and stands at 0.5, index 4 at 1.5, both one row down. In the full
        // first row the difference is negative, and Max keeps the shift at 0.
        Vector2 Place(int index) =>
            new(index % perRow + Math.Max(0, perRow * (index / perRow + 1) - count) / 2f, -(index / perRow));
        return
        [
            .. Enumerable
                .Range(0, count)
                .Select(index =>
                {
                    var animal = new SceneObject("Animal", group)
                    {
                        Position = corner + Scenery.SmallestTarget * Place(index),
                    };
                    // The animator goes on the picture, while collider and interaction sit on its
                    // parent, so a pop or a breath does not change the area that can be touched.
                    stage
                        .Prop(thing, animal.Position, size: 1.2f, animal)
                        .OnShadow()
                        .AsFigure()
                        .Add(
                            new Animator
                            {
                                States = new AnimationSet(Motions.Breathe)
                                    .OnTrigger("Ideal", Motions.PopIn)
                                    .With(Leaving),
                            }
                        );
                    animal.Add(new BoxCollider { Size = new(Scenery.SmallestTarget) });
                    return animal.Add(new Game_613_AnimalInteraction()).Owner;
                }),
        ];
    }

    /// <summary>The two groups' numbers go into the first two boxes in either order.</summary>
    private static void Direct(
        StagedRound round,
        Override_Game_613_ChallangeController game,
        SceneObject[] pieces,
        SceneObject[] boxes
    )
    {
        int[] parts = [.. round.Lesson.Quantities.Select(group => group.Count)];
        int[] sentence = [.. parts, parts.Sum()];
        // A tile gets one entry per box. In a round of 2 and 3, tiles 2 and 3 are right in both of
        // the first boxes, tile 5 in the last alone, and the other tiles nowhere.
        foreach (var (index, piece) in pieces.Index())
            round
                .Offer(piece, Choices.Numeral(index + 1) with { Naming = Line.Empty }, sentence.Contains(index + 1))
                .Record.targetObjData =
            [
                .. boxes.Select(
                    (box, place) =>
                        new TargetObjData
                        {
                            targetObject = box,
                            isCorrectTarget =
                                place < parts.Length ? parts.Contains(index + 1) : sentence[place] == index + 1,
                            spriteObject = game.AnswerBoxNumberSpriteRenderer[place].Owner,
                        }
                ),
            ];
        // Pairs the right tile for a box with tile 12, which no round here accepts. For 2 and 3
        // the right moves use pieces[1], pieces[2] and pieces[4].
        round.Turns.AddRange(
            sentence.Zip(
                boxes,
                (number, box) => new Turn(Move.Drag(pieces[number - 1], box), Move.Drag(pieces[^1], box))
            )
        );

        round.Question.Before.Signal(game.FadeInNumberAndAnswerBoxes).Wait(0.4);
        // Question and prompt get the same steps, after their ready-made speech is cleared. Each
        // pass of the loop has its own side, so the signal, which runs later, still points out the
        // group named in the line after it.
        var asking = Steps.Together([round.Question.Speech, round.Prompt.Speech]).Clear();
        foreach (var (side, group) in round.Lesson.Quantities.Index())
            asking
                .Signal(() => game.WiggleAnimalsOnWrongAnswer(side == 0), "point out a group")
                .Say(HowManyThere(group.Thing));
        asking.Signal(() => game.WiggleObject(boxes[^1]), "point out the last box").Say(round.Lesson.Question);
        // Counts from 0: with two groups, 0 gives no line, 1 asks for the other group, and 2 puts
        // the lesson's question about the sum.
        round.StillToDo = next =>
            next == 0 ? Line.Empty
            : next < parts.Length ? NameTheParts.OtherGroup
            : round.Lesson.Question;
        round.FailedPrompt.Speech.Clear().Signal(game.WiggleAllAnimals).Say(round.Lesson.Reminder);
        round.Data.challangeData.challengeSpecialAnimTime = round.Correct.Start;
        round.Correct.Before.Signal(game.Celebrate).Signal(game.WiggleAllAnimals);
        round.Solved.After.Signal(game.FadeOutNumberAndAnswerBoxes).Wait(0.4);
    }

    private static void RingTheBell(
        Stage stage,
        Override_Game_613_ChallangeController game,
        SceneObject booth,
        Section strike
    )
    {
        var tower = stage.Prop(Tower, TowerFoot).Hidden();
        // Bell and puck are children of the tower, so they are hidden and shown with it; the
        // hammer is not, and needs its own Show.
        var bell = stage.Prop(Pictures.Bell, TowerFoot + new Vector2(0, 6.1f), size: 1.4f, tower, order: 1);
        var puck = stage.Prop(Groups.Dot(Hue.Red), TowerFoot + new Vector2(0, 0.85f), parent: tower, order: 2);
        var hammer = game.hammer;
        hammer.Tag = FocusTags.ExtraOptionsDD;
        // Home is read before any step has moved the hammer, so that the strike can put it back
        // there.
        var (reach, home) = (hammer.Require<Collider>(), hammer.Position);

        var encore = stage.InvitesAfterwards(
            new("Tap the hammer to ring the bell!", "¡Toca el martillo para hacer sonar la campana!")
        );
        // The order matters: booth and avatars start to fade, and the wait gives them time before
        // the avatars are set down beside the tower, so that the jump is not seen. Tower and
        // hammer come once the booth is hidden, and StartQaroTouch is set last.
        encore
            .Before.Signal(() => game.HandGestureRequiredbool(true), "free the hands")
            .Fade(booth, 0)
            .Signal(() => game.FadeAvatarFront(true), "leave")
            .Signal(() => game.FadeAvatarSide(true), "leave")
            .Wait(0.4)
            .Signal(
                () => Array.ForEach(game.Avatars, view => view.Position = TowerFoot + new Vector2(4.2f, -0.3f)),
                "step up"
            )
            .Signal(() => game.SwitchAvatar(true), "face the tower")
            .Signal(() => game.FadeAvatarFront(false), "come back")
            .Signal(() => game.FadeAvatarSide(false), "come back")
            .Hide(booth)
            .Show(tower)
            .Show(hammer)
            .Signal(() => game.StartQaroTouch = true, "the ending has come");
        encore.After.Play(hammer, Motions.Pulse).Wait(3).Play(hammer, Motions.Pulse).Wait(3);
        encore.Then(strike);
        // Goes off before anything moves, so that a second tap cannot land in mid-swing. The turn
        // added to the ending below reads the same collider and stops applying here.
        strike.Before.Signal(() => reach.Enabled = false, "take the hammer");
        foreach (var view in game.Avatars)
            strike.Before.Move(view, TowerFoot + StrikingPlace, seconds: 0.4);
        // The wait after the swing matches its 0.4, so the thud falls as the hammer comes down,
        // and the next matches the puck's 0.6, so the bell sounds on arrival. Change each pair
        // together. The puck stops at 6.1 - 0.8 = 5.3 above the foot.
        strike
            .Before.Move(hammer, TowerFoot + new Vector2(1.5f, 1), seconds: 0.4, hop: 1.2f)
            .Signal(() => hammer.RotateTo(50, 0.4), "swing")
            .Wait(0.4)
            .Sound(Sounds.Thud)
            .Move(puck, bell.Position - Vector2.UnitY * 0.8f, seconds: 0.6)
            .Wait(0.6)
            .Sound(Sounds.Bell)
            .Play(bell, Motions.Wobble)
            .Signal(() => game.SwitchAvatar(false), "face the child")
            .Signal(game.PlaySparkle)
            .Move(puck, puck.Position, seconds: 0.8)
            .Wait(0.3)
            .Signal(() => (hammer.Position, hammer.Rotation) = (home, 0), "put the hammer back")
            .Signal(() => game.Fade(hammer, 1, 0.2), "show it")
            .Wait(1.2);
        // The position is read now, while the scene is built, so the avatars go back to where they
        // stood before the encore, not to their place by the tower.
        foreach (var view in game.Avatars)
            strike.After.Move(view, view.Position, seconds: 0.5);
        strike.After.Wait(0.5);
        strike.Then(stage.Ending);
        // The tap is due only while the hammer is shown and its collider is on, that is, after the
        // encore brings it and before the strike takes it.
        stage.Key.Ending.Add(new Turn(Move.Tap(hammer)) { When = () => hammer.Active && reach.Enabled });
    }
}
