/*
 * Builds a page on the wall, a table with three stickers, and for each spot on the page a hidden
 * ring and an invisible copy of the right picture. Build sorts rings and copies into the single
 * and several sets that the controller wants, so the controller must be made after them and before
 * WriteAnswers, which ties its methods to each round's timeline. During play the controller lights
 * the rings and fades the copies in; before the ending, FinishDrawing fades in whatever is left.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Assessment.Game036;

/// <summary>In the classroom, the child chooses stickers and presses them onto a drawing to finish it.</summary>
public sealed class Game036Scene() : CheckUpScene(36, Setting.Classroom.Without("whiteboard"), new WhereThingsBelong())
{
    private const float StickerSize = 1.85f;

    /// <summary>So far below its middle is the point from which a sticker grows, so that it clears the bench.</summary>
    private const float RisesFrom = 1.6f;
    private const float PlacedSize = 1;

    /// <summary>The page fits on the wall above the cupboards.</summary>
    private const float PageScale = 0.85f;

    private static readonly Vector2 PagePlace = new(0, 2.2f);

    /// <summary>Where each round's sticker goes, from the middle of the page at full size.</summary>
    private static readonly Vector2[][] Spots =
    [
        [new(2.7f, 1.45f)],
        [new(2, -1)],
        [new(-2.4f, 0.75f)],
        [new(-2.9f, -1.4f), new(-1.5f, -1.4f), new(-0.1f, -1.4f)],
        [new(0.3f, 1.15f)],
    ];

    private static readonly Line HowToStick = new(
        "Tap a sticker, and then tap the page.",
        "Toca una calcomanía y luego toca la hoja."
    );

    private static readonly Line NowStickIt = new("Now tap the page.", "Ahora toca la hoja.");

    private static readonly Sprite Page = Drawn.Sprite(
        "drawing",
        s =>
        {
            // The sketch is in full-size measures and shrinks here as a whole; Spots are in full
            // size too, and AtSpots shrinks them by the same factor, so both keep fitting
            // together.
            using var _ = s.At(0, 0, PageScale);
            var paper = Box(-296, -180, 592, 360, 6);
            s.Bold(Box(-308, -192, 616, 384, 8), Ink.White, 4);
            using (s.Within(paper))
            {
                s.Flat(paper, 0xDDF3FF);
                s.Flat(Curve("M-300 30Q-120-10 40 24T300 10V190H-300Z"), Paints.Grass.Light(0.3f));
            }
            s.Solid(Oval(162, 104, 108, 48), Paints.Water.Light(0.2f));
            s.Solid(Box(-206, -10, 30, 76, 6), Paints.Bark);
            s.Solid(Puffs(-192, -92, 58, -236, -44, 48, -148, -44, 48, -192, -36, 46), Paints.Leaves);
            s.Bold(Disc(284, -184, 11).Paired, Paints.Cherry, 2);
        }
    );

    /// <summary>What lies over the feet of a bird on the pond.</summary>
    private static readonly Sprite Wave = Drawn.Sprite(
        "water of the pond",
        s => s.Flat(Oval(0, 0, 62 * PageScale, 13 * PageScale), Paints.Water.Light(0.2f))
    );
    private static readonly Sprite Ring = Drawn.Sprite(
        "yellow ring",
        s =>
        {
            using var _ = s.At(0, 0, PageScale);
            s.Bold(Disc(0, 0, 42).Traced(8), Paints.Lemon, 0);
        }
    );
    private static readonly Holder Sticker = new(
        "sticker",
        160,
        160,
        Composed.Around(0, 0, 104, 104),
        s => s.Bold(Disc(0, 0, 76), Ink.White, 4)
    );
    private static readonly Sprite Veil = Drawn.Sprite("veil", s => s.Flat(Disc(0, 0, 70), Ink.White));
    private static readonly Sprite Frame = Drawn.Sprite("sticker frame", s => s.Bold(Disc(0, 0, 82), Paints.Lemon, 0));

    public override Sprite Icon => Pictures.Paint;

    protected override Line Story =>
        new("Help me finish my drawing with stickers!", "¡Ayúdame a terminar mi dibujo con calcomanías!");

    protected override void Build(Stage stage)
    {
        stage.HowToPlay = HowToStick;
        // The name is what SubmitTap goes by to tell the page from a picture, and the page stays
        // closed until a sticker is selected.
        var page = stage.Prop(Page, PagePlace, order: -10).Touchable();
        (page.Name, page.Require<Collider>().Enabled) = (EE_Game_036InteractionManager.PageName, false);
        page.Add(new EE_Game_036InteractionManager());
        // At order -5 the wave lies over the placed pictures at -6 and under the rings at -4. It
        // sits 0.4 times PageScale below the second round's spot, (2, -1), and so covers the lower
        // part of the picture there.
        stage.Prop(Wave, PagePlace + PageScale * new Vector2(2, -1.4f), order: -5);
        stage
            .Prop(stage.Furniture.Table(680, 110).WithPivot(0.5f, 0.93f), new Vector2(0, -2.65f), order: -8)
            .OnlyHolds(stage);
        stage.OfferOwn([new(-2.7f, -1.75f), new(0, -1.75f), new(2.7f, -1.75f)], seat => MakeSticker(stage, seat));

        var rings = AtSpots(
            stage,
            (round, at) => stage.Prop(Ring, at, parent: round.Group, order: -4).Animated(Motions.Breathe).Hidden()
        );
        // These are made transparent rather than hidden, because the controller brings them in by
        // fading their alpha.
        var placed = AtSpots(
            stage,
            (round, at) => Unseen(stage.Prop(round.Right.Choice.Picture, at, PlacedSize, order: -6))
        );
        // Rounds are counted from 0 here and challenges from 1, so challenge 4 is index 3. Singles
        // drops that index and keeps the first thing of each other round: five rounds give four
        // entries, in the order in which the controller's Current reads them.
        const int Several = EE_Game_036ChallengeController.SeveralPlaces - 1;
        SceneObject[] Singles(SceneObject[][] byRound) =>
            [.. byRound.Where((_, index) => index != Several).Select(things => things[0])];
        var game = stage.Controller(
            new EE_Game_036ChallengeController
            {
                objectHighlight = Singles(rings),
                correctAnswerObjects = Singles(placed),
                opp4Highlight = rings[Several],
                opp4Correctobjects = placed[Several],
                whitePage = page,
                objectHighlightAudioClip = Sounds.Ding,
                optionObjSelectedSfxClip = Sounds.PickUp,
            }
        );
        foreach (var round in stage.Rounds)
            WriteAnswers(round, game, Move.Tap(page));
        stage.Ending.Before.Signal(game.FinishDrawing);
    }

    private static void WriteAnswers(StagedRound round, EE_Game_036ChallengeController game, Move handIn)
    {
        // The round's wrong options share this one section, as each is given its start time.
        var again = round.Section("another sticker", _ => game.IncorrectAnswerFinished);
        again.Speech.Say(new("Thank you! Choose one more sticker.", "¡Gracias! Elige una calcomanía más."));
        foreach (var option in round.Options.Where(option => !option.IsRight))
            option.Data.interactionTimeOnTimeline = again.Start;
        round.Prompt.Speech.Say(HowToStick);
        round.PromptsInstead(NowStickIt, when: () => game.tempObjectClicked is not null);
        round.Correct.After.Signal(game.MakeObjectNormal);
        round.Correct.End = game.CorrectAnswerFinished;
        round.Turns[0] = round.Turns[0] with { HandIn = handIn };
        round.Turns.Add(new Turn(handIn));

        // The veil and the frame come and go by themselves, not with the picture.
        foreach (var option in round.Options)
            option.Data.overrideFadingSprites = [option.Object];
    }

    /// <summary>
    /// The result is indexed by round, then by spot. Round 0 has the spot (2.7, 1.45), which at
    /// 0.85 and from the page's middle (0, 2.2) comes to (2.295, 3.4325). Spots needs an entry for
    /// each round.
    /// </summary>
    private static SceneObject[][] AtSpots(Stage stage, Func<StagedRound, Vector2, SceneObject> make) =>
        stage.Each(round => Spots[round.Index].Select(spot => make(round, PagePlace + PageScale * spot)).ToArray());

    private static SceneObject Unseen(SceneObject thing)
    {
        thing.Picture().Alpha = 0;
        return thing;
    }

    private static SceneObject MakeSticker(Stage stage, Seat seat)
    {
        // The pivot is at 0.5 - 1.6 / 1.85, about -0.36, which is below the sticker's lower edge,
        // and the sticker is set 1.6 below its seat, so its middle lands on the seat. Growing to
        // 1.2 then lifts the middle by 0.32 instead of spreading the sticker over the bench.
        var sticker = stage.Prop(
            Sticker.With(seat.Choice.Picture).WithPivot(0.5f, 0.5f - RisesFrom / StickerSize),
            seat.At - Vector2.UnitY * RisesFrom,
            StickerSize,
            seat.Round.Group
        );
        var sparkle = Fx.Sparkle.CreateHidden(sticker).Owner;
        sparkle.Position = seat.At;
        // The controller finds the frame by this name through Part.
        stage.Prop(Frame, seat.At, parent: sticker, order: -1).Named(nameof(OptionPart.Mark)).Hidden();
        return sticker.AsOption(
            new EE_Game_036InteractionManager
            {
                incorrectOption = Unseen(stage.Prop(Veil, seat.At, parent: sticker, order: 1)).Picture(),
                sparkleEffect = sparkle,
            }
        );
    }
}
