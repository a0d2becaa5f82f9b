/*
 * Stages the campfire stories: each round gets a page of smoke with a picture, its passage and a
 * hidden yellow highlight, and the stones below hold the options. The controller receives the
 * highlights in round order together with the start time of the story section. When the intro ends
 * it jumps to that section, and the section's end calls IntroFinished. After a wrong answer, the
 * controller's prompt shows the round's highlight and sets its trigger, which sweeps the yellow
 * across the words.
 */
using Tembra.Art.Sketching;
using Tembra.Art.Type;
using Tembra.Engine.Drawing.Text;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game321;

/// <summary>
/// At the campsite, each story is written in the smoke of the fire, and lights up when the child needs to hear it again.
/// </summary>
public sealed class Game321Scene() : ChallengeScene(321, Setting.Campsite, new StoryQuestions(level: 3))
{
    /// <summary>
    /// The text wraps at this width, and the highlight is measured from it, so both change
    /// together.
    /// </summary>
    private const float WordsWidth = 500;

    private static readonly Vector2 Words = new(1.1f, 2.4f);
    private static readonly Vector2 Hearth = new(0, -1.15f);
    private static readonly TextStyle Print = new(Fonts.Learning, 32, Palette.Text);

    private static readonly Sprite Smoke = Drawn.Sprite(
        "cloud of smoke with a story",
        s =>
        {
            s.Bold(Disc(16, 134, 13), 0xFAFDFF, 4);
            s.Bold(
                Box(-325, -95, 650, 190, 60)
                    + Puffs(-325, 0, 104, -200, -52, 66, -66, -58, 68, 70, -56, 70, 204, -50, 68, 325, 0, 104)
                    + Puffs(-200, 50, 62, -66, 54, 62, 70, 56, 60, 204, 50, 62),
                0xFAFDFF,
                6
            );
        }
    );

    /// <summary>
    /// Drawn from x = 0 to the right, so that stretching it sideways makes it grow from its left
    /// edge. It is 524 wide, 12 more than the text on either side.
    /// </summary>
    private static readonly Sprite Glow = Drawn.Sprite(
        "yellow highlight",
        s => s.Flat(Box(0, -88, WordsWidth + 24, 176, 14), new Ink(Palette.Yellow).Light(0.35f))
    );

    /// <summary>
    /// Goes from 2 percent of the width to all of it in one second at full height, like a marker
    /// drawn over the words.
    /// </summary>
    private static readonly AnimationClip Sweep = new AnimationClip("sweep", 1).Stretch("", (0, 0.02f, 1), (1, 1, 1));

    public override Sprite Icon => Pictures.Fire;

    protected override Line Story => new("Come and sit by the campfire!", "¡Ven a sentarte junto a la fogata!");

    protected override void Build(Stage stage)
    {
        var story = stage.Script.Section("story");
        // The highlights must be in round order, because the controller looks them up by
        // ChallengeId - 1.
        var game = stage.Controller(
            new Game_321_ChallengeControllerOverride
            {
                StoryTime = story.Start,
                YellowHighlight = stage.Each(round => WritePage(stage, round)),
            }
        );
        stage.OwnSubjects();
        stage.Options(
            new()
            {
                On = Holders.Stone,
                Size = new(2.9f, 2.2f),
                Layout = Layout.Ground(y: -3.85f),
            }
        );
        // The highlight appears from PlayMessagePrompt, so a prompt has to follow a wrong answer
        // for the child to see it.
        stage.Rules.isPromptAfterWrongAnswer = true;
        stage.Reunites(
            round => Cards.Picture(round.Lesson.Answered!, Hue.At(round.Index)),
            level: -3.75f,
            step: 1.85f,
            size: 1.75f
        );

        // The wood is drawn at order 1 at the same spot as the fire, whose pivot is at its foot,
        // so the flames rise from the hearth and sway about their base.
        stage.Prop(OutdoorArt.Firewood(0.7f), Hearth, order: 1);
        stage.Prop(Pictures.Fire.Sprite.WithPivot(0.5f, 0), Hearth, size: 1.4f).Animated(Motions.Sway);
        stage.Every(round => round.Correct.Before).Effect(Fx.StarBurst, Hearth, 0.5f);
        (stage.Intro.End, story.End) = (game.JumpToStory, game.IntroFinished);
        story.Speech.Say(new("Here comes the first story.", "Aquí viene el primer cuento."));
    }

    /// <returns>The page's highlight.</returns>
    private static SceneObject WritePage(Stage stage, StagedRound round)
    {
        // Smoke, picture, words and highlight all hang on the round's group, so the page comes and
        // goes as one. The highlight's order of -2 puts it between the smoke at -3 and the words.
        stage.Prop(Smoke, new Vector2(0, Words.Y), parent: round.Group, order: -3);
        stage.Prop(round.Lesson.Shown[0], new Vector2(-3.4f, Words.Y), size: 2, round.Group);
        new SceneObject("Words", round.Group) { Position = Words }.Add(
            new TextRenderer
            {
                Text = round.Lesson.Passage!.Shown(stage.Language),
                Style = Print with { Align = TextAlign.Center },
                MaxWidth = WordsWidth,
            }
        );
        // Half the text width plus the margin, 262, is taken off the centre of the words, which
        // puts the highlight's left edge 12 before the text.
        var glow = stage
            .Prop(Glow, Words - Drawn.Step(WordsWidth / 2 + 12, 0), parent: round.Group, order: -2)
            .Hidden();
        // The trigger here must be the one that PlayMessagePrompt sets for the same round.
        // Triggers has five entries and is indexed directly, so a sixth round would throw while
        // the stage is built.
        glow.Add(
            new Animator
            {
                States = new AnimationSet().OnTrigger(
                    Game_321_ChallengeControllerOverride.Triggers[round.Index],
                    Sweep
                ),
            }
        );
        return glow;
    }
}
