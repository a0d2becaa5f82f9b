/*
 * Build sets out four bubbles with a crab beneath each, and gives the crabs to
 * Game_382_ChallengeControllerOverride. Timeline steps then signal that controller, which turns
 * each cue into animation triggers. The crabs are made in the order of the options, and Winners
 * places the right answer, so the crab that cheers is the one under the right bubble.
 */
using Tembra.Games.Sets.ShapeBubbles;
using static Tembra.Games.Challenge.Game382.Game_382_ChallengeControllerOverride;

namespace Tembra.Games.Challenge.Game382;

/// <summary>
/// On the sea bed, four crabs blow bubbles with shapes in them, and the one with the right shape jumps for joy.
/// </summary>
public sealed class Game382Scene() : ChallengeScene(382, Setting.UnderWater, new FlatShapes(level: 3))
{
    private const int Crabs = 4;

    public override Sprite Icon => Pictures.Crab;

    protected override Line Story =>
        new("The crabs are blowing shape bubbles!", "¡Los cangrejos hacen burbujas con figuras!");

    protected override void Build(Stage stage)
    {
        // RightAt reads the same list by which the controller picks the celebrating crab. Round 5
        // gives place 0, the first bubble.
        stage.Options(
            new()
            {
                Count = Crabs,
                On = Holders.Bubble,
                Size = new(2.6f),
                Layout = Layout.Arc(y: 0.1f, rise: 1.4f, width: 10.8f),
                Motion = Motions.Bob,
                RightAt = round => Winners[round - 1],
            }
        );
        stage.Exhibits(stage.Each(round => round.InBubble()), new Vector2(0, 0.9f), step: 2.1f);
        var moves = CrabMoves();
        // Only the first round's options are used for the places, so the crabs stay put while the
        // shapes above them change.
        Animator[] crabs =
        [
            .. stage
                .Rounds[0]
                .Options.Select(option =>
                    stage
                        .Decoration(Pictures.Crab, option.Home with { Y = -3.2f }, size: 1.9f)
                        .Add(new Animator { States = moves })
                ),
        ];
        var game = stage.Controller(
            new Game_382_ChallengeControllerOverride
            {
                CrabAnimation = crabs,
                twincalParticles = Fx.Twinkle.CreateHidden().Owner,
                ansSprites = stage.Each(round => new AnsSprites([
                    .. round.Options.Select(option => option.Look!.Whole),
                ])),
            }
        );

        var asking = Cue(stage.Every(round => round.Question.Before), CrabCue.Rest).Sound(Sounds.Bubbles);
        Array.ForEach(crabs, crab => asking.Effect(Fx.Bubbles, crab.Owner.Position + Vector2.UnitY));
        // Input opens as the prompt begins, so the child need not hear it out.
        stage.Every(round => round.Prompt.Before).Signal(game.SetVariablesForPrompt);
        Cue(stage.Every(round => round.Correct.Before), CrabCue.Cheer);
        Cue(stage.Every(round => round.Correct.After), CrabCue.Scuttle).Sound(Sounds.Pop);
        Cue(stage.Ending.Before, CrabCue.Dance);

        // Returns the steps it was given, so that sounds can be chained on. The signal's label
        // carries the cue's name.
        Steps Cue(Steps steps, CrabCue cue) => steps.Signal(() => game.SetAnimationTrigger(cue), $"crabs {cue}");
    }

    /// <summary>
    /// The names come from the controller's constants, because its triggers find these clips by
    /// name. Walk steps 0.25 to one side and then the other, and ends where it began, so the loop
    /// has no jump.
    /// </summary>
    private static AnimationSet CrabMoves() =>
        new AnimationSet(Motions.Sway)
            .PacedBy(IdleSpeed, Motions.Sway)
            .OnTrigger(Idle, null)
            .With(
                new AnimationClip(Walk, 1.2f, ClipEnd.Loop).Move(
                    "",
                    (0, 0, 0),
                    (0.3f, -0.25f, 0),
                    (0.9f, 0.25f, 0),
                    (1.2f, 0, 0)
                ),
                Jumping(Celebration, height: 0.4f),
                Jumping(EndSequence, height: 0.5f)
            );

    /// <summary>
    /// Two hops in 1.2 seconds, at their highest at 0.3 and 0.9, tilted 14 degrees one way and then
    /// the other. Start and end match for a smooth loop.
    /// </summary>
    private static AnimationClip Jumping(string name, float height) =>
        new AnimationClip(name, 1.2f, ClipEnd.Loop)
            .Move("", (0, 0, 0), (0.3f, 0, height), (0.6f, 0, 0), (0.9f, 0, height), (1.2f, 0, 0))
            .Rotate("", (0, 0), (0.3f, 14), (0.9f, -14), (1.2f, 0));
}
