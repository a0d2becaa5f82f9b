/*
 * Builds a quiz on a story book whose answers lie on four magic hats. The hats come first, because
 * the controller is given their objects and sprites fitted to their size. Hats, read button and
 * pages share one input class, which goes by the owner's tag to choose between answering and
 * reading the page again. The rest of Build adds steps to the script: the button and hats appear,
 * a hiccup pops up after right answers, and the hats leave at the end.
 */
using Tembra.Games.Challenge.Sets.Covers;

namespace Tembra.Games.Challenge.Game628;

/// <summary>
/// In the magic forest, the child opens a book about a dragon with the hiccups, and finds the answers in magic hats.
/// </summary>
public sealed class Game628Scene() : ChallengeScene(628, Setting.MagicalForest, new PageByPage(level: 3))
{
    private const int Hats = 4;

    private static readonly Vector2 PageSize = new(4, 3.7f);
    private static readonly Vector2 Spine = new(0, 2.1f);

    protected override Line Story =>
        new("This book is about a dragon with the hiccups.", "Este libro trata de un dragón con hipo.");

    protected override void Build(Stage stage)
    {
        var book = stage.ClosedBook(Hue.Purple, new InteractionManagerOverride_Game628());
        stage.HowToPlay = new(
            "Tap the round button to hear the page again.",
            "Toca el botón redondo para oír otra vez la página."
        );
        stage.Options(
            new()
            {
                Count = Hats,
                On = FrameProps.MagicHat(Hue.Purple),
                Size = new(2.3f, 3.4f),
                Layout = Layout.Ground(-3.8f),
                Children = [OptionPart.Picture],
                Input = () => new InteractionManagerOverride_Game628(),
            }
        );
        // The objects of the first round stand for the hats in the whole game, as the controller
        // keeps a single answerButton array and looks up each right answer in it.
        SceneObject[] hats = [.. stage.Rounds[0].Options.Select(option => option.Object)];
        foreach (var hat in hats)
            hat.Part(OptionPart.Picture).Add(new FadesWith { Leader = hat.Picture() });
        // Fading is aimed at the hat alone, since the picture on it follows through FadesWith.
        foreach (var option in stage.Rounds.SelectMany(round => round.Options))
            option.Data.overrideFadingSprites = [option.Object];

        var button = stage.Prop(Controls.Listen, new Vector2(5.2f, 1.6f), size: 1.4f).Touchable().Hidden();
        // By this tag the input class takes a tap as a wish to hear the page, and not as an
        // answer.
        button.Tag = FocusTags.ExtraOptionsOS;
        button.Add(new InteractionManagerOverride_Game628());
        // The lit sprites are fitted to this size, so a hat keeps its measure when its sprite is
        // swapped.
        var size = stage.Rounds[0].Answer.Size;
        var game = stage.Controller(
            new ChallengeControllerOverride_Game628
            {
                introBookTransform = book.Cover,
                answerButton = hats,
                bookReadStartTimes = stage.Each(Reading),
                interactableObjects = stage.Each(round => new BookPage(Page(round, side: -1), Page(round, side: 1))),
                correctAnswerSprite = [Lit(side: -1).Fitted(size.X, size.Y), Lit(side: 1).Fitted(size.X, size.Y)],
            }
        );
        stage.ReadsOnceOpened(game, book);
        stage.Ending.Before.Hide(button).TurnsTo(book, 0);
        stage.Reunites([Actor.Dragon.Portrait, .. stage.Found()], level: -3.9f, step: 1.65f, size: 2.1f);

        // One bubble serves the rounds. It is moved when a round is prepared, and its alpha is set
        // to 1 before it pops in, because it was faded out after the round before.
        var hiccup = stage
            .Prop(
                Holders.SpeechBubbleOf(0).With(new Line("Hic!", "¡Hip!")[Language]),
                Vector2.Zero,
                size: 1.5f,
                order: 20
            )
            .Unseen();
        stage.Rounds[0].Question.Before.Show(button);
        stage.Every(round => round.Question.After).Signal(game.ActivateAnswerButton);
        // On the third page, where Mouse comes, the dragon stands to the right.
        foreach (var round in stage.Rounds)
            round.Prepare(() => hiccup.Position = new Vector2(round.Number < 3 ? -2.65f : -1.3f, 3.75f));
        // The last page tells how the hiccups went away.
        Steps
            .Together([.. stage.Rounds.SkipLast(1).Select(round => round.Correct.Before)])
            .Sound(Sounds.Squeak)
            .Signal(() => hiccup.Picture().Alpha = 1, "hiccup")
            .Play(hiccup, Motions.PopIn);
        stage
            .Every(round => round.Correct.After)
            .Signal(() => game.FaceOutReward(hiccup.Picture()), "the hiccup is over");
        // The hats leave after the last right answer, or after a skip in any round. Otherwise they
        // stay up for the next question.
        Steps
            .Together([stage.Rounds[^1].Correct.After, stage.Every(round => round.Skip.After)])
            .Signal(game.DeactivateAnswerButton)
            .Wait(0.5);
    }

    /// <summary>
    /// The tick sits 0.35 left of the middle for side -1 and 0.35 right for side 1. The controller
    /// expects the left one first.
    /// </summary>
    private static Sprite Lit(int side) =>
        Mounting.Compose(FrameProps.MagicHat(Hue.Green), Controls.Tick, 0.55f, new Vector2(0.35f * side, -1.3f));

    /// <summary>
    /// Writes a section that says the passage and ends in EndBookReading, and returns its start, to
    /// which ReadBook jumps. The lesson of each round must have a passage.
    /// </summary>
    private static double Reading(StagedRound round)
    {
        var reading = round.Section("reading", game => ((ChallengeControllerOverride_Game628)game).EndBookReading);
        reading.Speech.Say(round.Lesson.Passage!);
        return reading.Start;
    }

    /// <summary>A page does what the read button does, so the keyboard has no need of it.</summary>
    private static SceneObject Page(StagedRound round, int side)
    {
        // The centre lies half a page from the spine, at x = -2 or 2, so the two areas, each 4
        // wide, meet at x = 0 without overlapping.
        var page = new SceneObject(side < 0 ? "Picture page" : "Text page", round.Group)
        {
            Position = Spine + Vector2.UnitX * side * PageSize.X / 2,
            Tag = Scenery.PointerOnly,
        };
        // Closed to taps until ActivateAnswerButton opens both pages, once the question has been
        // asked.
        page.Add(new BoxCollider { Size = PageSize, Enabled = false });
        page.Add(new InteractionManagerOverride_Game628());
        return page;
    }
}
