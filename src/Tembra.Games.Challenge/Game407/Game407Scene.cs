using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game407;

/// <summary>In the park, the host calls each number down from a hot-air balloon, and the child pops the balloon that bears it.</summary>
public sealed class Game407Scene()
    : ChallengeScene(407, Setting.Park.Without("lamp", "balloon"), new NumeralNames(level: 2))
{
    private const double FlightTime = 1.2;

    /// <summary>The host fits into its basket.</summary>
    private const float BalloonSize = 1.25f;

    private static readonly Vector2 Aloft = Floor.Host + 0.3f * Vector2.UnitY;

    public override Sprite Icon => Pictures.Balloon;

    protected override Line Story => new("Look at all the balloons!", "¡Mira cuántos globos!");

    protected override void Build(Stage stage)
    {
        var cast = stage.Cast;
        var ride = new SceneObject("Ride") { Position = Floor.Host };
        var flier = Host.Create(ride);
        flier.Owner.Opacity = 0;
        var balloon = stage.Prop(Mounting.Resized(Aircraft.HotAirBalloon, BalloonSize), Floor.Host, parent: ride);
        balloon.Picture().SortingLayer = SortingLayer.Foreground;

        var game = stage.Controller(
            new Game_407ChalengeController
            {
                hostAnimator = cast.Host.Animator,
                avatarAnimator = cast.AvatarFront.Require<Animator>(),
                hostMoutResolver = cast.Host.Mouth,
                hostUIMoutResolver = flier.Mouth,
                sparkle = Fx.Sparkle.Create(),
                AvatarMaterial = new(cast.AvatarFront, cast.AvatarSide),
                HostMaterial = new(cast.Host.Owner),
            }
        );
        stage.RevealOptions = game.FadeInAllOptions;
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Balloon,
                Size = new(2.3f, 3.8f),
                Layout = Layout.Scatter(new(new(-4.3f, -3.6f), new(5.1f, 4.2f)), optionHeight: 4.6f),
                Motion = Motions.Bob,
            }
        );

        stage
            .Every(round => round.Question.Before)
            .Signal(game.FadeOutCharacters)
            .Fade(flier.Owner, 1, 0.3)
            .Sound(Sounds.SlideUp)
            .Move(ride, Aloft, FlightTime)
            .Wait(FlightTime);
        stage
            .Every(round => round.Question.After)
            .Move(ride, Floor.Host, FlightTime / 2)
            .Wait(FlightTime / 2)
            .Fade(flier.Owner, 0, 0.3)
            .Signal(game.FadeInCharacters)
            .Wait(0.3);
        foreach (var round in stage.Rounds)
            round
                .Correct.After.Effect(Fx.Confetti, round.Right.Object)
                .Sound(Sounds.Pop)
                .Hide(round.Right.Object.Parent!)
                .Wait(0.6);

        // At the end there are new ones with all the numbers found.
        var bunch = new SceneObject("Balloons");
        foreach (var round in stage.Rounds)
        {
            var place = new Vector2(0.6f + stage.InRow(round, 2.1f), 1 + 1.3f * (round.Index % 2));
            var found = stage.Prop(round.Right.Look!.Whole, place, parent: bunch).Animated(Motions.Bob).Hidden();
            stage.Ending.Before.Show(found).Play(found, Motions.PopIn);
        }
    }
}
