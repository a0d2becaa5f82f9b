/*
 * Stages a number game with a balloon ride: for each question host and child rise in balloons, and
 * the child pops the balloon with the right number. The riders are a second host and avatar inside
 * the rides, faded in while the controller fades the standing ones out, and the other way round
 * after landing. Build writes both halves for every round, then gathers the popped balloons for
 * the ending.
 */
using Tembra.App.Avatars;

namespace Tembra.Games.Challenge.Game407;

/// <summary>
/// In the park, host and child go up in hot-air balloons, and the child pops the balloon with the number that is called
/// down.
/// </summary>
public sealed class Game407Scene()
    : ChallengeScene(407, Setting.Park.Without("lamp", "balloon"), new NumeralNames(level: 2))
{
    private const double FlightTime = 1.2;
    private const double BoardingTime = 0.3;

    /// <summary>Host and child fit into their baskets.</summary>
    private const float BalloonSize = 1.25f;
    /// <summary>
    /// Top edge of the basket on a balloon of BalloonSize. It cuts the front picture in Ride, so
    /// the two change together.
    /// </summary>
    private const float BasketHeight = 1.02f;

    private static readonly Vector2 Rise = new(0, 0.3f);

    public override Sprite Icon => Pictures.Balloon;

    protected override Line Story => new("Look at all the balloons!", "¡Mira cuántos globos!");

    protected override void Build(Stage stage)
    {
        var cast = stage.Cast;
        var (hosts, childs) = (Ride(stage, Floor.Host), Ride(stage, Floor.Avatar));
        var flier = Host.Create(hosts);
        SceneObject[] fliers = [flier.Owner, AvatarRig.Create(parent: childs).Owner];
        // The riders are in the rides from the start, so they must begin invisible or both would
        // be seen twice.
        Array.ForEach(fliers, one => one.Opacity = 0);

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
                Layout = Layout.Scatter(new(new(-4.5f, -3.6f), new(4.5f, 4.2f)), optionHeight: 4.6f),
                Motion = Motions.Bob,
            }
        );

        // The targets are fixed places, not steps from the present one, so the rides do not drift
        // over the rounds.
        stage
            .Every(round => round.Question.Before)
            .Signal(game.FadeOutCharacters)
            .Signal(() => Array.ForEach(fliers, one => one.FadeTo(1, BoardingTime)), "get in")
            .Sound(Sounds.SlideUp)
            .Move(hosts, Floor.Host + Rise, FlightTime)
            .Move(childs, Floor.Avatar + Rise, FlightTime)
            .Wait(FlightTime);
        // No wait follows the way down, which takes 0.6 seconds. GetOut runs on the controller's
        // own delay, so the timeline does not hold up the answer.
        stage
            .Every(round => round.Question.After)
            .Move(hosts, Floor.Host, FlightTime / 2)
            .Move(childs, Floor.Avatar, FlightTime / 2)
            .Signal(() => game.After(FlightTime / 2, GetOut), "land while the child may answer");
        foreach (var round in stage.Rounds)
            round
                .Correct.After.Effect(Fx.Confetti, round.Right.Object)
                .Sound(Sounds.Pop)
                .Hide(round.Right.Object.Parent!)
                .Wait(0.6);

        void GetOut()
        {
            Array.ForEach(fliers, one => one.FadeTo(0, BoardingTime));
            game.FadeInCharacters();
        }

        // At the end they are back with all the numbers found.
        var bunch = new SceneObject("Balloons");
        foreach (var (round, balloon) in stage.Rounds.Zip(stage.Found()))
        {
            // Even indexes hang at height 0.8 and odd ones at 2.3, so that neighbours only 1.75
            // apart overlap less.
            var place = new Vector2(stage.InRow(round, 1.75f), 0.8f + 1.5f * (round.Index % 2));
            var found = stage.Prop(balloon, place, size: 3.2f, bunch).Animated(Motions.Bob).Hidden();
            stage.Ending.Before.Enters(found);
        }
    }

    /// <summary>
    /// Draws the balloon twice at one spot: whole behind the rider, and again in the foreground,
    /// cut by the mask to heights from -0.2 to 1.02, so that only the basket covers the rider.
    /// </summary>
    private static SceneObject Ride(Stage stage, Vector2 at)
    {
        var ride = new SceneObject("Ride") { Position = at };
        var balloon = Mounting.Resized(Aircraft.HotAirBalloon, BalloonSize);
        stage.Prop(balloon, at, parent: ride, order: -1);
        // Only the basket is in front of who stands in it, and may jump there.
        var basket = new SceneObject("Basket", ride);
        basket.Add(new Mask { Area = new(new(-2, -0.2f), new(2, BasketHeight)) });
        stage.Prop(balloon, at, parent: basket).Picture().SortingLayer = SortingLayer.Foreground;
        return ride;
    }
}
