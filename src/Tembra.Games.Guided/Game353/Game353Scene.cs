/*
 * Stages a game in two parts: the child first meets the letters in small batches, then picks each
 * out by its sound. Build makes the blocks and script sections of every batch and hands their
 * start times to the controller, which uses them as its intros. The stage's intro ends with a jump
 * to the first batch. Openings and prompts end in DemoIntroFinished, and the closing praise ends
 * in IntroFinished. The rounds then deliver each found letter to a shelf.
 */
using Tembra.Games.Sets.Meetings;

namespace Tembra.Games.Guided.Game353;

/// <summary>
/// In the moon workshop, the child taps letter blocks to hear their sounds, and then finds each by its sound.
/// </summary>
public sealed class Game353Scene()
    : GuidedScene(353, Setting.LunarWorkshop.Without("cogs", "screen"), new LetterSounds(level: 3))
{
    /// <summary>
    /// The last batch takes what is left: five rounds would make batches of three and two. Counts
    /// are therefore read from the batch and not from this constant.
    /// </summary>
    private const int BlocksAtOnce = 3;
    private const float KeptSize = 1.5f;

    /// <summary>The middle of its top, clear of the picture over the host.</summary>
    private static readonly Vector2 Shelf = new(0.7f, 1.5f);
    private static readonly Line TapEach = new(
        "Tap each letter to hear its sound.",
        "Toca cada letra para oír su sonido."
    );

    public override Sprite Icon => Pictures.Block;
    protected override Line Story =>
        new("Each of these blocks has a sound!", "¡Cada uno de estos bloques tiene un sonido!");

    protected override void Build(Stage stage)
    {
        stage.ShowsExamples();
        // The closing section exists before the controller does, because its start is the
        // controller's introFinishedTime.
        var closing = stage.Script.Section("letters met");
        var found = new Delivery(stage, withHolder: true);
        var game = stage.Controller(
            new GP_Game_353ChallengeController { introFinishedTime = closing.Start, birdOption = found.Load }
        );
        stage.Options(
            new()
            {
                Count = 2,
                OnHue = Holders.Block,
                Size = new(2.8f),
                Layout = Layout.Ground(y: -3.75f, width: 9),
                Input = () => new GP_Game_353InteractionManager(),
            }
        );
        // The array matters, as the query creates props and script sections while it runs. Left
        // lazy, it would build them all again on each of the passes below.
        var batches = stage
            .Rounds.Chunk(BlocksAtOnce)
            .Select(rounds =>
                (
                    Blocks: Blocks(stage, rounds),
                    Opening: stage.Script.Section("meet the letters"),
                    Prompt: stage.Script.Section("letters prompt")
                )
            )
            .ToArray();
        game.intros.AddRange(
            batches.Select(batch => new MeetingController.Intro
            {
                introTime = batch.Opening.Start,
                introPromptTime = batch.Prompt.Start,
                introSpriteCount = batch.Blocks.Length,
                introOptionSpriteRenderer = [.. batch.Blocks.Select(block => block.Picture())],
            })
        );
        // All blocks are made hidden. Only the first batch is switched on ahead of its opening,
        // while later batches wait for their own opening to show them.
        Array.ForEach(batches[0].Blocks, block => block.Active = true);
        stage.Intro.After.Signal(game.SwitchToSecondMouthResolver);
        stage.Intro.End = () => game.JumpToSpecificTime(batches[0].Opening.Start);
        foreach (var (blocks, opening, prompt) in batches)
        {
            foreach (var block in blocks)
            {
                // The wait staggers the blocks: in a batch of three, the second pops in 0.3
                // seconds after the first and the third after 0.6.
                opening.Before.Show(block).Play(block, Motions.PopIn).Sound(Sounds.Pop).Wait(0.3);
                // The tap applies only while the block is there and the controller is ready for an
                // answer.
                stage.Key.Intro.Add(
                    new Turn(Move.Tap(block)) { When = () => block.Active && game.canStartWaitForAnswer }
                );
            }

            // The prompt repeats the opening's request and ends in the same handler, so the
            // controller waits for taps in the same way after either.
            Steps.Together([opening.Speech, prompt.Speech]).Say(TapEach);
            opening.End = prompt.End = game.DemoIntroFinished;
        }

        batches[0]
            .Opening.After.Signal(
                () => GameController.CallOnInactivityStartDelegate(true),
                "miss a child who has left"
            );
        closing.Speech.Say(Patter.Praise(1));
        closing.End = game.IntroFinished;
        stage.Ending.Before.Signal(game.SwitchToFirstMouthResolver);
        stage.PointsLeftAndRightWith(game.WiggleLeftOption, game.WiggleRightOption);
        stage.Shelf(720, Shelf, order: -9);
        // Answers go to an unseen card whose middle is 0.9 above the shelf's, at (0.7, 2.4), which
        // gives them a larger target than the shelf itself.
        stage.TakesAnswers(stage.Prop(Cards.Blank(Hue.Blue, 720, 260), Shelf + 0.9f * Vector2.UnitY).Unseen());
        foreach (var round in stage.Rounds)
        {
            var place = Shelf + Vector2.UnitX * stage.InRow(round, 1.7f);
            // The kept copy stands in its final place from the start but hidden, and the delivery
            // turns into it.
            var kept = stage.Standing(round.Answer, place, KeptSize, order: -5).Hidden();
            found.Becomes(kept, round, game.DeactivateCorrectOption, KeptSize).Sound(Sounds.Beep);
        }
    }

    /// <summary>
    /// Makes one block for each round of the batch, in the same order as the places of the row.
    /// They use the same tap handler as the options, whose intro branch needs the clip set here.
    /// </summary>
    private static SceneObject[] Blocks(Stage stage, StagedRound[] rounds) =>
        [
            .. rounds.Zip(
                Layout.Row(y: -2.3f).Places(rounds.Length, 0),
                (round, at) =>
                    stage
                        .Prop(round.Answer, at, size: 2.8f)
                        .Hidden()
                        .Animated(Motions.Breathe)
                        .AsOption(
                            new GP_Game_353InteractionManager
                            {
                                letterClip = stage.Clip(ShortWords.SoundedOut($"{round.Lesson.Right[0].Value}")),
                            }
                        )
            ),
        ];
}
