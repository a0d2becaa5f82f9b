/*
 * Pairs a floating everyday thing with two solids that carry name tags, and makes the cone bounce
 * as a hint in the second round. Options are made anew for each round, so the tags and the
 * bouncing animator are attached to the objects of a particular round. The question's signal
 * starts the animator, and the controller stops it when the child answers. The closing picture
 * sets thing, solid and name in one column per round.
 */
using Tembra.Games.Sets.Solids;

namespace Tembra.Games.Guided.Game503;

/// <summary>
/// In the workshop, the child sees an everyday thing and taps the solid that it is shaped like, or its name.
/// </summary>
public sealed class Game503Scene() : GuidedScene(503, Setting.LunarWorkshop, new ShapesAroundUs(level: 3))
{
    /// <summary>
    /// Challenges count from 1 and Rounds from 0, so challenge 2 is index 1.
    /// </summary>
    private const int ConeRound = GP_Game_503_ChallengeController.ConeChallenge - 1;

    protected override Line Story =>
        new("Look what is floating around in here!", "¡Mira lo que anda flotando por aquí!");

    /// <summary>
    /// Only challenge 2 is bound to a cone, because the bounce is attached to its right option. Any
    /// round suits the others, even one with a cone.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        challenge - 1 != ConeRound || round.Right[0].Value == Shapes.Cone;

    protected override void Build(Stage stage)
    {
        stage.Subjects(
            new()
            {
                On = Holders.Bubble,
                Area = Bounds.Around(new Vector2(0, 2.3f), new Vector2(3.4f)),
                Motion = Motions.Bob,
            }
        );
        stage.Options(
            new()
            {
                Count = 2,
                IsBare = true,
                Size = new(2.6f),
                Layout = Layout.Ground(y: -2.4f),
                FreshEachRound = true,
                RightAt = round => round == 1 ? 1 : null,
            }
        );
        // Behind each thing is the solid that it is shaped like.
        foreach (var round in stage.Rounds)
            stage.Reunites(
                [round.Lesson.Right[0].Picture],
                level: 0.15f,
                size: 1.3f,
                middle: stage.InRow(round, step: 2)
            );
        // The step of 2 is the same as for the solids above and the names below. Changing only one
        // of them would pull the columns apart.
        stage.Reunites(stage.Each(round => round.Lesson.Shown[0]), level: -3.2f, size: 1.8f, step: 2);
        stage.Exhibits(stage.Each(round => stage.NameOf(round.Right)), new Vector2(0, -0.4f), step: 2);
        foreach (var round in stage.Rounds)
        foreach (var (place, option) in round.Options.Index())
            stage.Tag(option, new GP_Game_503_Interaction { name_SeqId = place }, round.Group);

        // Disabled at first, so that the cone doesn't give the answer away before the question has
        // been asked.
        var bounce = stage
            .Rounds[ConeRound]
            .Right.Object.Add(new Animator { States = new AnimationSet(Motions.Bounce), Enabled = false });
        stage.Controller(new GP_Game_503_ChallengeController { op2_ConeBounceAnimator = bounce });
        stage.Keyboard.spriteBorder = new GP_Game_503_SpriteBorderOverride { minusYoffset = NameTags.Reach };
        // Turned on here directly. OnAnswer in the controller ends it, and only while
        // ConeChallenge is the current challenge.
        stage.Rounds[ConeRound].Question.After.Signal(() => bounce.Enabled = true);
    }
}
