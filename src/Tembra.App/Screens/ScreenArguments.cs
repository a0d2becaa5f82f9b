using Tembra.App.Teachers.Children;

namespace Tembra.App.Screens;

/// <summary>The screen from which help, or the landing page, was opened.</summary>
public enum FromState
{
    loginState,
    dashboardState,
    defaultBehaviour,
    adminState,
}

/// <summary>Who opened the explore screen.</summary>
public enum ExploreState
{
    parentTeacher,
    admin,
}

/// <summary>Who opened the device screens.</summary>
public enum DeviceInfoCurrentState
{
    parentTeacher,
    admin,
}

public enum DressingRoomMode
{
    NORMAL,
    UNLOCKED,
}

public enum ClassCreationState
{
    ONBOARD_CREATECLASS,
    ONBOARD_CREATECLASS_NOICON,
    CREATE_CLASS,
}

public enum ChildAdditionState
{
    ONBOARD_ADDCHILD,
    ADDCHILD,
}

/// <summary>The panel on which the add-child screen opens.</summary>
public enum ADDCHILD
{
    introAddChildPanel,
    introAddClassPanel,
    addChildPanel,
    confirmPagePanel,
    missingChildInfoPanel,
    AutoRosterPanel,
}

public sealed record ChildArguments(int ChildId, ChildDraft? Unsaved = null);

/// <summary>A class, a school's name, or both. An id of -1 names no class.</summary>
public sealed record ClassArguments(int ClassId = -1, string School = "");

public sealed record CreateClassArguments(ClassCreationState State, int ClassId, string School);

public sealed record ClassCreatedArguments(int ClassId, bool FromOnboarding);

public sealed record AddChildArguments(ChildAdditionState State, ADDCHILD Panel, int ClassId, string School);

public sealed record TitleArguments(bool shouldvalidateParentLogin, bool checkForConfigurableScreen);

public sealed record MessageArguments(
    int screenIndex,
    CustomMessageTypesToSend customMessageType,
    bool goToEula,
    bool goToEulaKids
);

public sealed record NoInternetArguments(NoInternetState.UserType User, NoInternetState.ExceptionType Reason);
