/*
 * Stages a pattern game in three rounds, in which two loose crops are dragged from trays into the
 * cells of one bed. Build makes the props and the extra spoken sections and hands them to the
 * controller; WriteRound then scripts each round's options, speech, demonstration and turns with
 * signals to that controller, which must therefore exist first. Which crop belongs in a cell is
 * decided by the controller's RightOption alone, so pictures, words and drags agree. The same two
 * loose crops serve every round, so they start with one picture and get their round's own later.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Guided.Game216;

/// <summary>
/// In the field, the child plants a raised bed in a pattern: first its second half, and then a whole row.
/// </summary>
public sealed class Game216Scene() : GuidedScene(216, Setting.Field, new Patterns(level: 2))
{
    private const int Cells = GP_Game_216ChallengeController.Cells;
    private const int Given = GP_Game_216ChallengeController.Given;
    private const float Size = 1.4f;
    /// <summary>
    /// In pixels. Place, the highlight frames, the drawn plots and the finished pictures all use
    /// this width, which keeps the plants on their plots.
    /// </summary>
    private const int CellWidth = 130;

    private static readonly Vector2 Bed = new(0, -0.75f);
    private static readonly Vector2[] Trays = [new(-2, -3), new(2, -3)];
    private static readonly Line WhatNext = new("What comes next?", "¿Qué sigue?");
    private static readonly Line StartsAgain = new("The pattern starts again.", "El patrón empieza otra vez.");
    private static readonly Line Repeats = new("The pattern repeats.", "El patrón se repite.");
    private static readonly Line CopyIt = new(
        "Plant this pattern in all six places.",
        "Siembra este patrón en los seis lugares."
    );

    /// <summary>By round, and then by option.</summary>
    private static readonly Thing[][] Crops =
    [
        [Pictures.Sunflower, Pictures.Tulip],
        [Pictures.Tomato, Pictures.Corn],
        [Pictures.Carrot, Pictures.Pumpkin],
    ];

    public override Sprite Icon => Pictures.Tulip;

    protected override Line Story =>
        new("We are planting our garden in patterns!", "¡Estamos sembrando el huerto con patrones!");

    protected override int RoundCount => Crops.Length;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.OwnSubjects();
        // The loose crops and the grid are built with Crops[0][0] alone, so the sprites they need
        // later are announced here: both crops of each round, six in all.
        stage.WillShow(Crops.SelectMany(pair => pair).Select(crop => crop.Sprite));
        (stage.Rules.gameType, stage.HowToPlay) = (GameCategory.DragDrop, Patter.DragIt);
        (stage.Rules.overrideCorrectIncorrectOptionCount, stage.Rules.totalCorrectOptionsInEachChallenge) = (
            false,
            Cells
        );
        // A crop that is wrong for one cell may be right for the next, so it has to stay in view
        // after a mistake.
        stage.Effects.shouldWrongAnswerFade = false;
        var bed = stage.Prop(RaisedBed, Bed, order: -5).Touchable();
        bed.Require<Collider>().TakesPointer = false;
        // These hang under stage.Play and not under a round's group, because WriteRound offers the
        // same two again in each round.
        var crops = Array.ConvertAll(
            Trays,
            place =>
                stage
                    .Prop(Crops[0][0], place, Size, new SceneObject("Holder", stage.Play) { Position = place })
                    .Unseen()
                    .AsOption(new GP_Game_216InteractionManager())
        );
        foreach (var (place, crop) in Trays.Zip(crops))
            stage.Prop(stage.Furniture.Tray(170, 150), place, order: -5).Add(new FadesWith { Leader = crop.Picture() });
        var (second, third) = (stage.Rounds[1], stage.Rounds[2]);
        // One entry for each cell that the child fills in round 2: two further questions, then the
        // round's Correct section. The three are written out by hand, so they must be changed
        // along with Cells - Given, from which the wrong-answer list is computed.
        Section[] steps = [Ask(second, Given + 1), Ask(second, Given + 2), second.Correct];
        // For six cells this names 6 / 2 + 1 = 4 plants, as many as the card in MainGridObjects
        // shows.
        var copyAgain = Correct(third, Chant(third, Cells / 2 + 1));
        // Lists from InCells are indexed by cell, on which WriteRound relies. GridObjectsOpp3 lies
        // at the same places as GridObjectsSprites, but holds round 3's crops from the start and
        // is hidden.
        var game = stage.Controller(
            new GP_Game_216ChallengeController
            {
                sparkle = Fx.Sparkle.At(Bed),
                GridObjectsSprites = InCells(cell => stage.Prop(Crops[0][0], Place(cell), Size).Unseen().Picture()),
                HighlightObjects = InCells(cell =>
                    stage.Prop(Props.Frame(CellWidth + 12, CellWidth + 20, Hue.Yellow), Place(cell), order: 3).Hidden()
                ),
                GridObjectsOpp3 = InCells(cell =>
                    stage.Prop(CropIn(third, cell), Place(cell), Size, order: 1).Hidden().Picture()
                ),
                opp_2_3_OptionSupportObject =
                [
                    .. Trays.Select(place => stage.Prop(Crops[0][0], place, Size).Hidden().Picture()),
                ],
                MainGridObjects = stage
                    .Prop(
                        Cards
                            .Blank(Hue.Green, 440, 140)
                            .With(Groups.Line([.. Enumerable.Range(0, 4).Select(cell => CropIn(third, cell).Sprite)])),
                        new Vector2(0, 1.7f),
                        size: 5,
                        third.Group
                    )
                    .HeldUp(stage, on: bed),
                Opp_2_CorrectAnsTimings = [.. steps.Select(section => section.Start)],
                Opp_2_InCorrectAnsTimings =
                [
                    .. Enumerable
                        .Range(Given, Cells - Given)
                        .Select(cell => Correct(second, AskFor(second, cell)).Start),
                ],
                Opp_3_CorrectAnsTimings = third.Correct.Start,
                Opp_3_InCorrectAnsTimings = copyAgain.Start,
            }
        );
        copyAgain.After.Wait(1).Show(game.MainGridObjects);
        foreach (var round in stage.Rounds)
            stage.Reunites([Planted(round)], level: -0.6f - 1.55f * round.Index, size: 7.2f);
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        foreach (var round in stage.Rounds)
            WriteRound(round, game, crops, bed);
    }

    private static void WriteRound(
        StagedRound round,
        GP_Game_216ChallengeController game,
        SceneObject[] crops,
        SceneObject bed
    )
    {
        // Zip keeps the option number: crops[0], on the left tray, stands for the first crop of
        // the round's pair. RightOption's result indexes both arrays, so their orders must match.
        foreach (var (crop, thing) in crops.Zip(Crops[round.Index]))
        {
            // The controller decides anew for each cell which of the two is right.
            var option = round.Offer(crop, Choices.Of(thing), isRight: true);
            option.Data.optionSprite = thing.Sprite.Fitted(Size, Size);
            option.DropsOn([bed], bed, placed: null, round.FailedPrompt);
        }
        var isCopied = round.Number == Crops.Length;
        // The 4 belongs with the four plants drawn on the card, so that the child hears just what
        // she sees there.
        var question = isCopied ? Chant(round, 4) + CopyIt : AskFor(round, Given);
        round.Question.Before.Signal(game.ChangeGridObjSprites).Signal(game.ChangeSupportObjSpritesOpp3);
        if (!isCopied)
            round.Question.Before.Signal(
                () => game.FadeEach(game.GridObjectsSprites[..Given], 1),
                "show the given cells"
            );
        Steps.Together([round.Question.Speech, round.Prompt.Speech]).Clear().Say(question);
        round.FailedPrompt.Speech.Clear();
        if (round.Number == 1)
            round.Correct.Before.Signal(game.fadeGridObjSprites);
        round.Correct.Speech.Clear();
        foreach (var cell in Enumerable.Range(0, Cells))
            round
                .Correct.Speech.Play(
                    (isCopied ? game.GridObjectsOpp3 : game.GridObjectsSprites)[cell].Owner,
                    Motions.Hop
                )
                .Say(Named(CropIn(round, cell)));
        round.Correct.Speech.Say(Repeats);
        round
            .Skip.Speech.Clear()
            .Say(Patter.Together)
            .Signal(game.LeadToAnswer)
            .Wait(0.1)
            .Say(Chant(round, Cells) + Repeats);
        // If 3 of 6 cells are given, round 1 demonstrates cells 3 and 4 and leaves cell 5 as a
        // turn, round 2 has turns for cells 3 to 5, and the copied round for 0 to 5.
        for (var cell = isCopied ? 0 : Given; cell < Cells; cell++)
        {
            var right = GP_Game_216ChallengeController.RightOption(round.Number, cell);
            // With two options, 1 - right is always the wrong one. Since planted is declared
            // inside the loop, each signal reveals its own cell.
            var (drag, planted) = (Move.Drag(crops[right], Place(cell)), game.GridObjectsSprites[cell]);
            if (round.Number == 1 && cell < Cells - 1)
                round.Question.After.Demonstrate(drag).Signal(() => planted.Alpha = 1, "plant it").Sound(Sounds.Drop);
            else
                round.Turns.Add(new Turn(drag, Move.Drag(crops[1 - right], Place(cell))));
        }
    }

    private static Section Ask(StagedRound round, int cell)
    {
        var section = round.Section("next cell", game => game.QuestionFinished);
        section.Speech.Say(AskFor(round, cell));
        return section;
    }

    /// <summary>
    /// Despite its name, this adds the section for a wrong answer: an invitation to try again, and
    /// then the help.
    /// </summary>
    private static Section Correct(StagedRound round, Line help)
    {
        var section = round.Section("wrong answer", game => game.IncorrectAnswerFinished);
        section.Speech.Say(Patter.TryAgain + help);
        return section;
    }

    private static T[] InCells<T>(Func<int, T> make) => [.. Enumerable.Range(0, Cells).Select(make)];

    /// <summary>
    /// Centres the row on the bed: with six cells the steps run from 130 * -2.5 = -325 to 325.
    /// Dividing by 2f keeps the half.
    /// </summary>
    private static Vector2 Place(int cell) => Bed + Drawn.Step(CellWidth * (cell - (Cells - 1) / 2f), 0);

    /// <summary>Each plant in the middle of its plot.</summary>
    private static Sprite Planted(StagedRound round)
    {
        const float Plant = Size * Screen.PixelsPerUnit * 0.9f;
        var size = RaisedBed.PixelSize;
        return Composed.Painted(
            $"raised bed of round {round.Number}",
            size.X,
            size.Y,
            canvas =>
            {
                canvas.DrawFitted(RaisedBed, Composed.Around(0, 0, size.X, size.Y));
                for (var cell = 0; cell < Cells; cell++)
                    canvas.DrawFitted(
                        CropIn(round, cell),
                        Composed.Around((cell - (Cells - 1) / 2f) * CellWidth, 0, Plant, Plant)
                    );
            }
        );
    }

    /// <summary>
    /// The controller takes the round's Number, which starts at 1, while Crops is indexed from 0.
    /// </summary>
    private static Thing CropIn(StagedRound round, int cell) =>
        Crops[round.Index][GP_Game_216ChallengeController.RightOption(round.Number, cell)];

    /// <summary>With only the first unit planted, it must be said that another one begins.</summary>
    private static Line AskFor(StagedRound round, int cell) =>
        Chant(round, cell) + (cell == Given ? StartsAgain : Line.Empty) + WhatNext;

    /// <summary>
    /// Aggregate has no seed here and throws on an empty sequence, so cells must be at least 1.
    /// </summary>
    private static Line Chant(StagedRound round, int cells) =>
        Enumerable.Range(0, cells).Select(cell => Named(CropIn(round, cell))).Aggregate((said, next) => said + next);

    private static Sprite RaisedBed =>
        Drawn.Sprite(
            "raised bed",
            s =>
            {
                // With six cells Half is 390, and the plots below begin at -390, -260 and so on up
                // to 260. Their centres, 65 further on, run from -325 to 325, just as in Place.
                const int Half = Cells * CellWidth / 2;
                Ink earth = 0x7D5033;
                s.Shadow(0, 82, Half);
                s.Bold(Box(-Half - 12, -82, 2 * Half + 24, 166, 14), Paints.Timber, 8);
                for (var left = -Half; left < Half; left += CellWidth)
                {
                    using var _ = s.At(left + CellWidth / 2, 0);
                    s.Flat(Box(5 - CellWidth / 2, -66, CellWidth - 10, 132, 12), earth);
                    // Gives furrows at -44, -15, 14 and 43, as the next would be 72. Each wave has
                    // four arcs of 25 and so spans -50 to 50, inside a plot 120 wide.
                    for (var furrow = -44; furrow < 60; furrow += 29)
                        s.Line($"M-50 {furrow}q12-8 25 0t25 0t25 0t25 0", earth.Dark(0.3f), 5);
                    s.Flat(Oval(-30, -28, 6, 4) + Oval(22, 2, 7, 4) + Oval(-14, 30, 6, 4), earth.Light(0.25f));
                }
            }
        );
}
