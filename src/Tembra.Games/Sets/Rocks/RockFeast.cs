using Tembra.Art.Sketching;
using Tembra.Games.Kit.Pieces;

namespace Tembra.Games.Sets.Rocks;

/// <summary>A hungry monster on a stage, and the rocks that it is offered.</summary>
public sealed class RockFeast
{
    private static readonly Vector2 FeetToMouth = Drawn.Step(0, -98);

    private static readonly AnimationSet Moods = new AnimationSet(
        new AnimationClip(RockEatingController.IdleState, 2.4f, ClipEnd.Loop).Stretch(
            "",
            (0, 1, 1),
            (1.2f, 1.02f, 0.98f),
            (2.4f, 1, 1)
        )
    )
        .OnTrigger(RockEatingController.EatTrigger, RockArt.Chewing)
        .OnTrigger("correct", RockArt.Chewing)
        .OnTrigger("correct_rock", RockArt.Chewing)
        .OnTrigger(RockEatingController.RefuseTrigger, Motions.SideToSide);

    private static readonly Sprite Shudder = Drawn.Sprite(
        "yellow lines",
        s =>
        {
            foreach (var degrees in (float[])[-56, -28, 0, 28, 56])
                s.Put(
                    line => line.Bold(Forms.Box(-6, -178, 12, 42, 6), new Ink(Palette.Yellow), 2),
                    0,
                    0,
                    degrees: degrees
                );
        }
    );

    private readonly Stage stage;
    private readonly Vector2 mouth;
    private readonly float scale;

    public RockFeast(Stage stage, Sprite monster, Vector2 feet, float scale)
    {
        (this.stage, this.scale, mouth) = (stage, scale, feet + scale * FeetToMouth);
        Monster = new SceneObject("Monster", stage.Play) { Position = mouth - RockEatingController.ToMouth };
        stage
            .Prop(Mounting.Resized(monster, scale), feet, parent: Monster)
            .AsFigure()
            .Add(new Animator { States = Moods });
        Crumbs = stage.Crumbs(mouth);
    }

    public SceneObject Monster { get; }

    public SceneObject Crumbs { get; }

    public SceneObject YellowLines() => stage.Prop(Mounting.Resized(Shudder, scale), mouth, order: 1).Hidden();

    /// <summary>Lays out the rocks, each able to fly. One that is eaten does not come back in its round.</summary>
    public void Serve(OptionStyle style)
    {
        stage.Options(style with { On = Holders.Stone });
        foreach (var rock in stage.Rounds[0].Options)
            rock.Object.Add(new TransformAnimation());
        foreach (var rock in stage.Rounds.SelectMany(round => round.Options))
            rock.Data.shouldStayVisible = !rock.IsRight;
    }

    /// <summary>What the monster has eaten shows on its belly while it is explained.</summary>
    public void ShowsMeals()
    {
        foreach (var round in stage.Rounds)
            round.Right.ShowsOnBelly(mouth - scale * FeetToMouth, scale);
    }

    /// <summary>
    /// For a game that plays no section for a right rock: the praise comes between the rounds instead.
    /// </summary>
    public void PraisesBetweenRounds()
    {
        stage.Rules.isSpecialAnimAfterChallenge = true;
        foreach (var round in stage.Rounds)
            (round.Data.challangeData.challengeSpecialAnimTime, round.Correct.End) = (
                round.Correct.Start,
                stage.Game.SpecialAnimationFinished
            );
    }
}
