/*
 * Builds the scene for the two tapping steps, in which a tool is taken first and then goes
 * wherever the child taps. Punching and Cutting both offer the tool as option 0 through OfferTool,
 * then the right places, and last a wrong option, an order that the steps and
 * CraftTable.TapInOrder rely on. Each right place gets timeline sections built by Reach, and their
 * start times are stored on the option; during play the step jumps to them. WholeString and Piece
 * draw the string, and WholeString also serves the pulling step.
 */
namespace Tembra.Games.Assessment.Game035;

/// <summary>Lays out the two steps that are done by tapping: punching and cutting.</summary>
internal static class ToolStaging
{
    private const double ReachTime = 0.4;
    /// <summary>
    /// Where the pulled string also starts: 1.5 to the right of the ball's centre at -4.2.
    /// </summary>
    private const float FirstCut = -2.7f;

    /// <summary>
    /// Starts and ends at the same values, so the loop closes without a jump; halfway, at 0.3
    /// seconds, they are 0.75 and 1.04.
    /// </summary>
    private static readonly AnimationClip Snipping = new AnimationClip("snipping", 0.6f, ClipEnd.Loop).Stretch(
        "",
        (0, 1, 1),
        (0.3f, 0.75f, 1.04f),
        (0.6f, 1, 1)
    );

    public static HolePunching Punching(this Stage stage, CraftTable table, StagedRound round)
    {
        var home = CraftTable.ToolPlace - Vector2.UnitX;
        var punch = Beckoning(
            stage.Prop(CraftArt.HolePunch, home, parent: round.Group),
            new AnimationSet(Motions.Bounce)
        );
        var step = new HolePunching
        {
            opp1Sparkle = Fx.Sparkle.At(CraftTable.ToolPlace),
            opp1Poof = Fx.Poof.CreateHidden().Owner,
            holePunchAnimator = punch.Require<Animator>(),
            dotedCircles =
            [
                .. CraftTable.HolePlaces.Select(at =>
                    stage.Prop(CraftArt.DottedCircle, at, parent: round.Group, order: 11).Picture()
                ),
            ],
        };
        // Ending in PromptFinished leads to HolePunching.AfterPrompt, which opens the circles. The
        // punch sections below end the same way, and there it also starts the next circle in the
        // queue.
        OfferTool(round, punch, game => game.PromptFinished);
        foreach (var at in CraftTable.HolePlaces)
        {
            var (hole, section) = (
                table.OnBook(CraftArt.Hole, at),
                round.Section("punch", game => game.PromptFinished)
            );
            CraftTable
                .Offer(round, stage.Prop(CraftArt.Spot, at, parent: round.Group), GameCategory.OptionSelection)
                .Data.interactionTimeOnTimeline = section.Start;
            // Input opens as the punch sets off, so circles tapped while it works can be queued.
            section.Before.Signal(() => stage.Game.AcceptOptionInput(), "take further circles");
            // RemoveDotedCircleAndPoof acts on the option that Play noted just before jumping to
            // this section. The hole appears after it.
            Reach(section, punch, at, home, Sounds.Snap, step.RemoveDotedCircleAndPoof).Show(hole);
            // Holes not yet punched when the step is skipped are shown as well, so the book is
            // complete for the steps that follow.
            round.Skip.Before.Show(hole);
        }
        var triangle = stage.Prop(
            CraftArt.DottedTriangle,
            CraftTable.BookPlace + new Vector2(0.6f, 0),
            parent: round.Group
        );
        CraftTable.Offer(round, triangle, GameCategory.OptionSelection, isRight: false);
        round.Correct.Before.Fade(triangle, 0);
        // The circles can be punched in any order, and the step reads this time from whichever
        // came last, so each option carries it.
        foreach (var option in round.Options)
            option.Data.overrideQuestionTimeOnTimeline = round.Correct.Start;

        CraftTable.TapInOrder(round);
        return step;
    }

    public static StringCutting Cutting(this Stage stage, StagedRound round, SceneObject ball)
    {
        var scissors = Beckoning(
            stage.Prop(Pictures.Scissors, CraftTable.ToolPlace, size: 2.3f, round.Group),
            new AnimationSet(Motions.Bounce).While(StringCutting.Taken, Snipping)
        );
        // Each cut is where a piece begins: -2.7, then -2.7 + 3.2 = 0.5, then 0.5 + 2.4 = 2.9. The
        // last piece ends at 4.5.
        float[] cuts =
        [
            .. Enumerable
                .Range(0, CraftTable.Lengths.Length)
                .Select(piece => FirstCut + CraftTable.Lengths.Take(piece).Sum()),
        ];
        // The start piece and the three cut pieces lie end to end over the whole string, from -4.2
        // to 4.5. They stay hidden until the step swaps them in.
        var step = new StringCutting
        {
            opp3Sparkle = Fx.Sparkle.At(CraftTable.ToolPlace),
            opp3ScissorParticle = Fx.Pop.Create(),
            scissorLoop = scissors.Require<Animator>(),
            fullString = stage.WholeString(round),
            startString = Piece(stage, round, CraftTable.BallPlace.X, FirstCut - CraftTable.BallPlace.X),
            stringCuts = [.. cuts.Zip(CraftTable.Lengths, (from, length) => Piece(stage, round, from, length))],
        };
        OfferTool(round, scissors, game => game.CorrectAnswerFinished);
        foreach (var (cut, piece) in cuts.Zip(step.stringCuts))
        {
            var mark = stage.Prop(CraftArt.CutMark, new Vector2(cut, CraftTable.StringY), parent: round.Group);
            mark.Picture().Alpha = 0;
            // Any mark may be the last one tapped, so each has two sections: one that returns to
            // the game for more cuts, and one that runs on into the round's closing section.
            // PlayFeedback picks between them.
            var (more, last) = (round.Section("cut", game => game.CorrectAnswerFinished), round.Section("last cut"));
            var data = CraftTable.Offer(round, mark, GameCategory.OptionSelection).Data;
            (data.interactionTimeOnTimeline, data.overrideQuestionTimeOnTimeline) = (more.Start, last.Start);
            last.Then(round.Correct);
            // The scissors stop 0.7 above the mark. Opp3FadeOutOption runs first, and then the
            // piece turns by -7 degrees.
            foreach (var section in (Section[])[more, last])
                Reach(
                        section,
                        scissors,
                        mark.Position + new Vector2(0, 0.7f),
                        CraftTable.ToolPlace,
                        Sounds.Click,
                        step.Opp3FadeOutOption
                    )
                    .Signal(() => piece.Owner.RotateTo(-7, ReachTime), "the piece comes loose");
        }
        // Offered after the marks, since StringCutting leaves out the last place when it shows or
        // fades them.
        CraftTable.Offer(round, ball, GameCategory.OptionSelection, isRight: false);
        CraftTable.TapInOrder(round);
        return step;
    }

    /// <summary>The string as it lies once it has been pulled out.</summary>
    public static SceneObject WholeString(this Stage stage, StagedRound round)
    {
        // The length is 1.5 from ball to first cut plus 7.2 for the pieces, 8.7 in all.
        var whole = Piece(
            stage,
            round,
            CraftTable.BallPlace.X,
            FirstCut - CraftTable.BallPlace.X + CraftTable.Lengths.Sum()
        );
        whole.Enabled = true;
        return whole.Owner;
    }

    /// <summary>
    /// Takes the left end and turns it into a centre: from -2.7 with length 3.2 gives -1.1. The
    /// picture comes back disabled, and the caller or the step must enable it.
    /// </summary>
    private static SpriteRenderer Piece(Stage stage, StagedRound round, float from, float length)
    {
        var piece = stage
            .Prop(
                CraftArt.String(length),
                new Vector2(from + length / 2, CraftTable.StringY),
                parent: round.Group,
                order: -3
            )
            .Picture();
        piece.Enabled = false;
        return piece;
    }

    /// <summary>
    /// The animator stays off until the step's Invite turns it on.
    /// </summary>
    private static SceneObject Beckoning(SceneObject tool, AnimationSet states) =>
        tool.Add(new Animator { States = states, Enabled = false }).Owner;

    /// <summary>
    /// Must be called before anything else is offered in the round, because the steps take option 0
    /// for the tool.
    /// </summary>
    private static void OfferTool(StagedRound round, SceneObject tool, Func<ChallengeController, Action> end)
    {
        var taken = round.Section("the tool is taken", end);
        taken.Speech.Say(round.Lesson.Hint);
        CraftTable.Offer(round, tool, GameCategory.OptionSelection).Data.interactionTimeOnTimeline = taken.Start;
        // Keeps the tool in front of what it works on, such as the dotted circles at order 11.
        tool.Require<SortingGroup>().Order = 20;
    }

    /// <summary>
    /// Has a tool go to a place, work there and come back. The steps that are returned happen as it works.
    /// </summary>
    private static Steps Reach(
        Section section,
        SceneObject tool,
        Vector2 place,
        Vector2 home,
        AudioClip sound,
        Action work
    )
    {
        // A wait as long as the move follows it, so the section does not end before the tool is
        // home.
        section.After.Wait(ReachTime).Move(tool, home, ReachTime).Wait(ReachTime);
        // The wait lets the tool arrive before the sound and the work. Steps that the caller adds
        // to the result come after both.
        return section.Before.Move(tool, place, ReachTime).Wait(ReachTime).Sound(sound).Signal(work, work.Method.Name);
    }
}
