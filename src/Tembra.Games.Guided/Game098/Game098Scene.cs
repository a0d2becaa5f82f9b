/*
 * Sets up two ways of answering in one game: in round one the right gem pulses and is tapped, and
 * from round two on the gems are dragged into an empty bubble beside the picture. Both kinds of
 * option come from one shared style and differ in their input component. That bubble is drop zone,
 * goal of the leap and the controller's bubble at once, so it is made before the controller. A
 * fairy and a trail of lights mark the progress.
 */
using Tembra.Games.Sets.GemLights;

namespace Tembra.Games.Guided.Game098;

/// <summary>
/// In the forest, the child sets the gem with a picture's first letter beside it, and a fairy flies on.
/// </summary>
public sealed class Game098Scene() : GuidedScene(98, Setting.MagicalForest, new FirstLetter(level: 3))
{
    /// <summary>
    /// Begins and ends at scale 1, so the loop has no jump.
    /// </summary>
    private static readonly AnimationClip Beckoning = new AnimationClip("beckon", 1, ClipEnd.Loop).Scale(
        "",
        (0, 1),
        (0.5f, 1.08f),
        (1, 1)
    );

    public override Sprite Icon => Actor.Fairy.Portrait;
    protected override Line Story =>
        new("Letter gems light the fairy's way home!", "¡Las gemas con letras llevan al hada a su casa!");

    protected override void Build(Stage stage)
    {
        stage.Subjects(new() { On = Holders.Bubble, Area = Bounds.Around(new Vector2(-1.6f, 2.4f), new Vector2(3)) });
        var setting = stage.DropZone(new Vector2(1.6f, 2.4f), Holders.Bubble, size: 3);
        var game = stage.Controller(new GP_Game_098_ChallengeController { bubble = setting });
        stage.Rules.timeoutType = TimeoutCategory.AutoComplete;
        var gems = new OptionStyle
        {
            OnHue = Holders.Gem,
            Size = new(2.2f),
            Layout = Layout.Ground(y: -3.8f, width: 9),
            FreshEachRound = true,
        };
        // The right gem must be at index 0 here, because the controller stops the beckoning on the
        // first option of the first challenge and requires an Animator there.
        stage.Options(
            gems with
            {
                Count = 2,
                In = round => round.Number == 1,
                RightAt = _ => 0,
                Input = () => new GP_Game_098_InteractionManager { isTapObj = true },
            }
        );
        stage.Options(
            gems with
            {
                In = round => round.Number > 1,
                DropOn = [setting],
                Input = () => new GP_Game_098_InteractionManager(),
            }
        );
        var tapped = stage.Rounds[0].Right;
        tapped.Object.Animated(Beckoning);
        // A tapped gem is not carried anywhere by the child, so the leap brings it to the bubble
        // before the praise.
        stage.Rounds[0].Correct.Before.Signal(() => game.Leap(tapped.Object), "leap into place");
        stage.Rounds[0].AlsoPulledTo.Add(setting);
        // Dragging is new in the second round, so this is where it is explained.
        stage.Rounds[1].Question.Speech.Say(Patter.DragIt);
        stage.Decoration(Pictures.Castle, new Vector2(4.5f, -1.2f), size: 2);
        var fairy = stage
            .Prop(Actor.Fairy.Portrait.Resting(Posture.Floats), new Vector2(-4.4f, -0.2f), size: 1.4f)
            .Animated(Motions.Bob);
        Fx.Twinkle.Create(fairy);
        stage.Travels(fairy, to: new Vector2(3.3f, -0.2f), Sounds.Magic, hop: 0.4f);
        stage.LightsTheWay(first: new Vector2(-3.63f, -1.45f), step: 1.54f);
        // Clears the empty bubble away before the row of pictures gathers.
        stage.Ending.Before.Fade(setting, 0);
        // Over each letter is what it begins.
        stage.Reunites(
            round => Holders.Bubble.With(round.Lesson.Shown[0]).Resting(Posture.Floats),
            level: 1.6f,
            step: 1.95f,
            size: 1.75f
        );
    }
}
