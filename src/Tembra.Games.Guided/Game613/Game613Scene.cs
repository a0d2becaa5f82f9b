/*
 * Builds an addition scene in which three slots, for two groups and their sum, are filled with
 * number tiles. Build makes tiles, slots, button and spoken prompts first, since the controller
 * takes them, and then writes the timeline, whose signals call back into the controller.
 * Demonstrate scripts the first round. In later rounds a right tile for a group leads to a section
 * that names the group and goes on to the next prompt, until the last prompt lights the button.
 * The order of TileNumbers and of equationSP is shared with the controller, which finds tiles and
 * slots by index.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Guided.Sets.TileSums;
using Tembra.Games.Sets.EquationBoxes;

namespace Tembra.Games.Guided.Game613;

using Game = Override_GP_Game_613_ChallenegeController;

/// <summary>
/// In the hills, the child counts the raccoons and the bears at a picnic, and writes their sum with tiles.
/// </summary>
public sealed class Game613Scene()
    : GuidedScene(
        613,
        Setting.Hills,
        new AddingGroups(
            level: 4,
            [
                [7, 5],
                [16, 9],
                [14, 8],
            ],
            [Pictures.Raccoon, Pictures.Bear.With(Actor.Bear.Portrait)]
        )
    )
{
    private const int LeastTile = 5;

    /// <summary>The middle of each group, how many stand in one of its rows, and how large each is.</summary>
    private static readonly (float X, int PerRow, float Size, float RowHeight)[] Pens =
    [
        (-1.91f, 6, 0.94f, 0.68f),
        (2.95f, 5, 0.72f, 0.78f),
    ];

    private static readonly Sprite PicnicCloth = Drawn.Sprite(
        "cloth for a picnic",
        s =>
        {
            // Sixteen upright and four level bands, 24 wide and 24 apart, are so faint that they
            // darken where they cross, which makes the checks.
            for (var x = -376; x < 388; x += 48)
                s.Flat(Forms.Box(x, -90, 24, 180), Paints.Cherry.Alpha(0.08f));
            for (var y = -84; y < 90; y += 48)
                s.Flat(Forms.Box(-388, y, 776, 24), Paints.Cherry.Alpha(0.08f));
        }
    );

    private static readonly Sprite Blanket = Drawn.Sprite(
        "blanket of a picnic",
        s => s.Blanket(0, 0, 460, 84, Paints.Cherry),
        Posture.Floats
    );

    /// <summary>
    /// The tiles in the controller's order, in which those of the stepped challenge have fixed places.
    /// </summary>
    private static readonly int[] TileNumbers = [21, 22, 23, 24, 7, 5, 6, 25, .. Enumerable.Range(8, 13)];

    public override Sprite Icon => Pictures.Raccoon;

    protected override Line Story =>
        new(
            "The raccoons and the bears have come to our picnic!",
            "¡Los mapaches y los osos vinieron a nuestro pícnic!"
        );

    protected override int RoundCount => TileSumController.ChallengeCount;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        var tiles = stage.Tray(LeastTile, Hue.Green, () => new Override_GP_Game_613_InteractionManager());
        SceneObject[] slots = [Slot(stage, -3.1f), Slot(stage, 0), Slot(stage, 3.9f)];
        var button = SubmitButton.On(stage);
        button.Owner.Name = "Green_Button";
        // Four sections a round: one for each slot and one for the button. The controller picks by
        // the number of slots filled, 0 to 3. The first round is demonstrated and has none.
        var prompts = stage.Each(round =>
            round.Number == 1
                ? []
                : (Section[])
                    [.. slots.Select((_, slot) => round.Asking(round.Leads(slot))), round.Asking(Patter.PressGreen)]
        );
        var picnic = new Vector2(0, TileSumStaging.GroupLevel);
        stage.Prop(PicnicCloth, picnic, order: -10);
        stage.PartsGroups(picnic + new Vector2(1.04f, 0), height: 1.8f);
        // equationSP goes in threes of label, slot and sign, which puts the slots at 1, 4 and 7.
        // SlotOf and the dimming of parts count on that, so nothing may be inserted.
        var game = stage.Controller(
            new Game
            {
                greenButtonSP = button,
                equationSP =
                [
                    Label(Pictures.Raccoon, -4.25f, 0.85f),
                    slots[0].Picture(),
                    stage.Sign("+", -2),
                    Label(Actor.Bear.Portrait, -1.12f, 0.85f),
                    slots[1].Picture(),
                    stage.Sign("=", 1.1f),
                    Label(Groups.Line(Pictures.Raccoon, Actor.Bear.Portrait.Fitted(1.6f, 1.6f)), 2.35f, 1.5f),
                    slots[2].Picture(),
                ],
                answerSprite = [.. stage.Rounds[^1].Numbers().Select(number => tiles[number].dragDigit)],
                answerDigitsParents = [.. TileNumbers.Select(number => tiles[number])],
                animals = stage.Each(round => Animals(stage, round)),
                repromptMsgTimes =
                [
                    .. prompts.Select(all => new GP_Game_613_RepromptMsgTime([
                        .. all.Select(section => section.Start),
                    ])),
                ],
                correctAnsTime = stage.Each(round => round.Correct.Start),
            }
        );
        stage.Keyboard = new Override_GP_Game_613_KeyboardAccessibilityManagerGenericScript();
        stage.Rules.totalCorrectOptionsInEachChallenge = Game.SubTasks;
        // Clears the speech, and so has to come before Demonstrate and the loop below, which add
        // to what is written here.
        stage.Every(round => round.Question.Speech).Clear().Signal(game.FadeInData).Wait(0.4);
        stage.Ending.Before.Signal(game.EndGameCall).Signal(game.UpdateSuccessfullCompleteChallenges);
        stage.PutsUpSigns("+", stage.Each(round => round.Numbers()), level: -0.5f);
        stage.Reunites([Pictures.Raccoon, Actor.Bear.Portrait], level: -2.8f, step: 2.3f, size: 2.2f);
        var blanket = stage.Prop(Blanket, new Vector2(0, -3.5f), parent: new SceneObject("Picnic"), order: -9).Hidden();
        stage.Ending.Before.Show(blanket);
        stage.Reunites([Pictures.Sandwich, Pictures.Apple, Pictures.Cake], level: -3.85f, step: 1.4f, size: 0.9f);
        Demonstrate(stage.Rounds[0], game, tiles);

        foreach (var round in stage.Rounds.Skip(1))
        {
            var (numbers, steps) = (round.Numbers(), prompts[round.Index]);
            // What follows each right tile. For 16 + 9, the 16 leads to the count of raccoons and
            // then steps[1], the 9 to the bears and steps[2], and the 25 straight to the button's
            // prompt.
            Section[] told =
            [
                .. round.Lesson.Quantities.Select((group, slot) => Tell(round, group, steps[slot + 1])),
                steps[^1],
            ];
            // Opens the first slot and then asks for it. steps[0] holds the same request for when
            // the prompt is repeated with no slot filled.
            round.Question.Speech.Signal(game.UpdateTask).Say(round.Leads(0));
            // Tiles are matched by number and IndexOf finds the first match, so the three numbers
            // of a round have to differ.
            round.OffersTiles(
                tiles,
                slots,
                (number, slot) => numbers[slot] == number,
                number => told[Array.IndexOf(numbers, number)]
            );
            round.FillsSlots(tiles, slots, button);
            steps[^1]
                .Before.Signal(game.ActivateGreenButton)
                .Signal(() => game.StartPulse(button.Owner), "pulse the button");
        }

        SpriteRenderer Label(Sprite picture, float x, float size) =>
            stage.Prop(picture, new Vector2(x, TileSumStaging.BoardLevel), size).Picture();
    }

    /// <summary>Says what has just been written, and then asks on.</summary>
    private static Section Tell(StagedRound round, Quantity group, Section next)
    {
        var section = round.Section("number placed");
        section.Speech.Say(Wording.ThereAre(group.Count, group.Thing));
        section.Then(next);
        return section;
    }

    private static SceneObject Slot(Stage stage, float x)
    {
        var at = new Vector2(x, TileSumStaging.BoardLevel);
        // The frame is a prop of its own, and the returned drop zone holds the digit. Emptying or
        // fading the zone therefore leaves the frame in view.
        stage.Prop(stage.EmptySlot(), at, TileSumStaging.SlotSize * 0.85f, order: -6);
        return stage.DropZone(at, size: TileSumStaging.SlotSize);
    }

    private static GP_Game_613_Animal Animals(Stage stage, StagedRound round)
    {
        SpriteRenderer[] Group(int group) =>
            stage.Counters<GP_Game_613_ExtraButton>(
                round,
                round.Lesson.Quantities[group],
                Pens[group].X,
                Pens[group].PerRow,
                Pens[group].Size,
                Pens[group].RowHeight
            );
        // The controller splits this array at the first group's count, 16 for 16 + 9, so the
        // groups must not be swapped or mixed.
        return new([.. Group(0), .. Group(1)], round.Lesson.Quantities[0].Count);
    }

    private static void Demonstrate(StagedRound round, Game game, Dictionary<int, NumberTile> tiles)
    {
        // For 7 + 5 the tasks write 7, 5 and 12. FadeOutDigitOnGamePlay wants the tile's index,
        // not its number: 7 is at 4, 5 at 5 and 12 at 12.
        foreach (var (task, number) in round.Numbers().Index())
        {
            var (tile, slot) = (tiles[number].dragDigit, game.SlotOf(task));
            round
                .Question.Speech.Say(round.Asks(task))
                .Signal(() => game.FadeOutDigitOnGamePlay(Array.IndexOf(TileNumbers, number)), "light a tile")
                .Say(Patter.Count(number))
                .Demonstrate(Move.Drag(tile.Owner, slot.Owner))
                .Signal(() => slot.Sprite = tile.Sprite, "fill a slot")
                .Signal(game.PlayCorrectAnsSound)
                .Signal(game.FadeInDigitOnDemoGamePlay);
        }
        // The demonstration sets slots and button directly, without the controller's answer
        // handling, so SetChallenege0Data has to record the result before the correct part
        // follows.
        round
            .Question.After.Signal(() => game.greenButtonSP.IsLit = true, "light the button")
            .Demonstrate(Move.Tap(game.greenButtonSP.Owner))
            .Signal(() => game.DemoAnswerCelebration(game.greenButtonSP.Owner), "reward")
            .Signal(game.SetChallenege0Data);
        round.Question.Then(round.Correct);
    }
}
