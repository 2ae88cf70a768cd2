using System.Net.NetworkInformation;

namespace Brevane.Toolkit;

/// <summary>For observers whose work needs any network at all.</summary>
public abstract class InternetAvailableConditionService
{
    public virtual bool CheckInvokeCondition() => NetworkInterface.GetIsNetworkAvailable();
}
