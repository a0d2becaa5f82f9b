/*
 * Builds the glade scene, where four photo cards hang on a line and several of them have to be
 * picked in each round. Build creates the controller first, because the wiggle signals at the end
 * call it, then lays out the options, the two elves and one hidden card per round that shows the
 * finished pair. Those pair cards stay out of sight until the ending brings them in.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Assessment.Sets.SeveralPicks;

namespace Tembra.Games.Assessment.Game010;

/// <summary>
/// In the mushroom glade, the child stars the capital and the small form of a letter on a line of cards.
/// </summary>
public sealed class Game010Scene() : CheckUpScene(10, Setting.MushroomGlade, new LetterPairs(level: 1))
{
    private const float LineLevel = 1.75f;

    /// <summary>Tied to the stems of the two great mushrooms.</summary>
    private static readonly Sprite ElvesLine = Drawn.Sprite(
        "elves' line",
        s =>
        {
            const string Wound = "M-582-6Q-548 4-514-6M-582 4Q-548 14-514 4M522-6Q556 4 588-6M522 4Q556 14 588 4";
            // The wide brown stroke goes down first and the narrow paper one over it, which leaves
            // a brown rim of 2.5 on either side. The other order would cover the light line.
            foreach (var (color, width) in ((Ink, float)[])[(new(Palette.Brown), 9), (new(Palette.Paper), 4)])
                s.Line("M-548 0H554" + Wound, color, width);
        }
    );

    protected override Line Story => new("The elves have hung up their cards!", "¡Los duendes colgaron sus tarjetas!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new EE_Game_010_Refresh_ChallengeController
            {
                sparkle = Fx.Sparkle.Create(),
                avatarAnimator = stage.Cast.AvatarFront.Require<Animator>(),
            }
        );
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Photo,
                Size = new(2.6f, 2.9f),
                Layout = Layout.WashingLine() with
                {
                    Places = Layout.Row(LineLevel, width: 10.8f).Places,
                    Furniture = _ => ElvesLine,
                },
                Mark = Marks.Star,
            }
        );
        stage.TakesSeveralPicks();
        stage.Standing(Actor.Elf.In(Stance.Gives), new Vector2(-1.7f, -3.7f), size: 2.7f, order: -10);
        stage.Standing(Actor.Elf.In(Stance.Gives), new Vector2(1.7f, -3.7f), size: 2.5f, order: -10).Picture().FlipX =
            true;
        foreach (var round in stage.Rounds)
        {
            Sprite[] pair = [.. round.Lesson.Right.Select(letter => letter.Picture)];
            // The pivot sits at the middle of the top edge, so the card hangs down from y 1.9,
            // just above the line's level.
            var card = stage
                .Prop(
                    FrameProps.Photo(Hue.At(round.Index)).With(Groups.Line(pair)).WithPivot(0.5f, 1),
                    new Vector2(stage.InRow(round, step: 2.1f), LineLevel + 0.15f),
                    size: 2.2f
                )
                .Hidden();
            stage.Ending.Before.Enters(card);
        }
        // One chain of signals, with one wiggle and one wait per option object. Each call of
        // oppObjWiggle moves on to the next card, and the controller starts again at the first
        // when a question is asked.
        var pointing = stage.Every(round => round.Question.After);
        foreach (var _ in stage.OptionObjects())
            pointing.Signal(game.oppObjWiggle).Wait(Wiggler.ShakeTime);
    }
}
